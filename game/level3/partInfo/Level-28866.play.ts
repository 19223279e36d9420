import type { Play } from '../../../player/player.ts';
import { handOut } from './hand-out.play.ts';
import type scene from './Level-28866.scene.ts';

/** The scholar gets no fan before he has eaten. */
export const win: Play<typeof scene> = player =>
  handOut(player, 10, {
    5: async () => {
      await player.drag('item5Box', 'area5');
      await player.drag('foodBox', 'area5');
    },
    6: async () => {
      await player.tap('ren1Box');
      await player.drag('bagBox', 'area6');
    },
    8: () => player.drag('censerBox', 'area8'),
    9: () => player.drag('beltBox', 'area9'),
    10: () => player.hold('clothNode'),
  });
