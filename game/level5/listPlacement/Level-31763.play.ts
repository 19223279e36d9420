/*
 * Plays the market level through by script, once to the win and once with a wrong gift on the way.
 * Both runs lean on shared helpers: the winning one gives its answers page by page and opens the
 * egg before the last page, and the losing one hands that same winning run on.
 */
import type { Play } from '../../../player/player.ts';
import type scene from './Level-31763.scene.ts';
import { misgive, serve } from './rolePages.play.ts';

/**
 * The hen's page is the only one that needs more than giving: her gift lies in the basket as an
 * egg and has to be opened first, so that step is passed along with the answers.
 */
export const win: Play<typeof scene> = player => {
  // 109 is the number the scene's lines `no_5_109` and `no_9_109` use for the egg while it is
  // still shut. Being a function, the double tap happens when the helper calls it, not while the
  // options are put together.
  const tapTwice = () => player.doubleTap('item109');
  // Nine entries for the nine pages, each of which has a single gift. The 9 under `before` is the
  // hen's page, counted from 1 as in the scene's keys, so both must follow if pages are added or
  // moved.
  return serve(player, [1, 1, 1, 1, 1, 1, 1, 1, 1], { before: { 9: tapTwice } });
};

/**
 * `win` is passed as a function and not called here, so the helper decides when the winning run
 * starts.
 */
export const lose: Play<typeof scene> = player => misgive(player, 'item2', 3, win);
