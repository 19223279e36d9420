import type { Play } from '../../../player/player.ts';
import type scene from './Level-27257.scene.ts';

type Level = Play<typeof scene>;

const begin: Level = async player => {
  await player.tap('liqi');
};
const goOn: Level = async player => {
  await player.tap('touluan');
  await player.tap('pachushi');
  await player.tap('shoujihua');
  await player.tap('bujige');
  await player.tap('meifang');
};

export const win: Level = async player => {
  await begin(player);
  await player.tap('jidan');
  await goOn(player);
};

/** He lets her in, and she has eggs for everybody. */
export const lose: Level = async player => {
  await begin(player);
  await player.tap('yaoteng');
  await goOn(player);
};
