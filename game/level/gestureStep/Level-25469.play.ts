import type { Play } from '../../../player/player.ts';
import { doing } from './gestures.play.ts';
import type scene from './Level-25469.scene.ts';

type Level = Play<typeof scene>;

/** One wrong pick is forgiven. */
export const win: Level = async player => {
  await player.swipe('DSlide7', 'down');
  await doing(player, 'click12', 'click11');
  await player.swipe('click21', 'up'); // carried to her
  await doing(player, 'click33', 'click42', 'click53', 'click63', 'DSlide7');
};

export const lose: Level = async player => {
  await doing(player, 'click12', 'click13', 'click11', 'click22');
};
