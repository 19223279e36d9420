import type { Play } from '../../../player/player.ts';
import type scene from './Level-26747.scene.ts';

type Level = Play<typeof scene>;

const begin: Level = async player => {
  await player.tap('shuangjiao');
  await player.tap('shuangshou');
  await player.tap('shuaitou');
  await player.tap('beitou');
  await player.tap('yaling');
  await player.tap('taiyang');
  await player.tap('xizhuang');
};

export const win: Level = async player => {
  await begin(player);
  await player.tap('zhijin');
};

/** An heirloom from the bathroom, when she needs something else from there. */
export const lose: Level = async player => {
  await begin(player);
  await player.tap('chuaizi');
  await player.revive();
  await player.tap('zhijin');
};
