import type { Play } from '../../../player/player.ts';
import type scene from './Level-27211.scene.ts';

type Level = Play<typeof scene>;

const begin: Level = async player => {
  await player.tap('majiang');
  await player.tap('yuanbao');
  await player.tap('laoshu');
  await player.swipe('box4', 'up');
};
const goOn: Level = async player => {
  await player.tap('qiaoqiao');
  await player.tap('ersai');
};

export const win: Level = async player => {
  await begin(player);
  await player.tap('zhekou');
  await goOn(player);
};

/** A crutch is no reason to walk. */
export const lose: Level = async player => {
  await begin(player);
  await player.tap('guaizhang');
  await goOn(player);
};
