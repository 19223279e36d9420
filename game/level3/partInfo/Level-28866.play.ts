import type { Play } from '../../../player/player.ts';
import { handOut } from './hand-out.play.ts';
import type scene from './Level-28866.scene.ts';

type Level = Play<typeof scene>;

/** The scholar gets no fan before he has eaten. */
const equip =
  (getPurse: Level): Level =>
  player =>
    handOut(player, 10, {
      5: async () => {
        await player.drag('item5Box', 'area5');
        await player.drag('foodBox', 'area5');
      },
      6: async () => {
        await getPurse(player);
        await player.drag('bagBox', 'area6');
      },
      8: () => player.drag('censerBox', 'area8'),
      9: () => player.drag('beltBox', 'area9'),
      10: () => player.hold('clothNode'),
    });

export const win = equip(player => player.tap('ren1Box'));
/** The purse comes off the swordsman's belt as well. */
export const winByPulling = equip(player => player.swipe('ren1Box', 'down'));
