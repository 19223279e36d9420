import type { Play } from '../../../player/player.ts';
import type scene from './Level-27257.scene.ts';

type Level = Play<typeof scene>;

const goOn: Level = async player => {
  await player.tap('touluan');
  await player.swipe('USlide4', 'up');
  await player.tap('fangxing5');
  await player.swipe('USlide6', 'up');
  await player.swipe('USlide7', 'up');
};

export const win: Level = async player => {
  await player.tap('liqi');
  await player.tap('fangxing2');
  await goOn(player);
};

/** He sends an old neighbour away. */
export const lose: Level = async player => {
  await player.tap('liqi');
  await player.tap('hongzou2');
  await goOn(player);
  await player.tap('clickNameDialog');
};
