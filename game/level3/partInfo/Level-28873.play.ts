/*
 * Tries item1Box on area3, which is not its own, then lets handOut place eleven, with an extra
 * move for 5, 8 and 11.
 */
import type { Play } from '../../../player/player.ts';
import { handOut } from './hand-out.play.ts';
import type scene from './Level-28873.scene.ts';

/** Nobody fits into somebody else's shape. */
export const win: Play<typeof scene> = async player => {
  await player.drag('item1Box', 'area3');
  await handOut(player, 11, {
    5: () => player.swipe('ren5Box', 'up'),
    8: () => player.drag('butterflyBox', 'area8'),
    11: () => player.swipe('ren11Box', 'down'),
  });
};
