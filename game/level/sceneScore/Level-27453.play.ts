import type { Play } from '../../../player/player.ts';
import type scene from './Level-27453.scene.ts';

type Level = Play<typeof scene>;

const fromGift: Level = async player => {
  await player.tap('hua');
  await player.tap('shala');
  await player.tap('runhou');
  await player.tap('shihua');
};

export const win: Level = async player => {
  await player.tap('limao');
  await player.tap('kouzhao');
  await player.tap('fengyi');
  await player.tap('changqun');
  await fromGift(player);
};

/** She orders somebody whom he knows. */
export const lose: Level = async player => {
  await player.tap('limao');
  await player.tap('kouzhao');
  await player.tap('fengyi');
  await player.tap('changqun');
  await player.tap('hua');
  await player.tap('kaoji');
  await player.tap('runhou');
  await player.tap('shihua');
  await player.revive();
  await player.tap('shala');
  await player.tap('runhou');
  await player.tap('shihua');
};
