/*
 * Scripts a winning run, which untangles item110 before the tenth page is served, and a losing one
 * that reuses it.
 */
import type { Play } from '../../../player/player.ts';
import type scene from './Level-31846.scene.ts';
import { misgive, serve } from './rolePages.play.ts';

export const win: Play<typeof scene> = player => {
  const untie = () => player.doubleTap('item110');
  // One entry for each of the ten pages; the key 10 is a page number, not an index.
  return serve(player, [1, 1, 1, 1, 1, 1, 1, 1, 1, 1], { before: { 10: untie } });
};

export const lose: Play<typeof scene> = player => misgive(player, 'item2', 3, win);
