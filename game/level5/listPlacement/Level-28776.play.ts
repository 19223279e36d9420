import type { Play } from '../../../player/player.ts';
import type scene from './Level-28776.scene.ts';
import { misgive, serve } from './rolePages.play.ts';

/** The card of each thing, whatever it is now. */
const cards = {
  4: 1,
  7: 1,
  8: 3,
  9: 6,
  10: 3,
  11: 5,
  12: 2,
  13: 6,
  14: 1,
  15: 5,
  16: 1,
  17: 2,
  18: 3,
  19: 2,
  20: 6,
  21: 5,
};

export const win: Play<typeof scene> = player => serve(player, [3, 3, 3, 3, 3, 3, 3], { cards });

export const lose: Play<typeof scene> = player => misgive(player, 'item5', 5, win);
