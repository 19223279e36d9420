/*
 * Plays twelve moments in order, tapping the line of the same number once each scene is in sight;
 * in the twelfth the lady is held first.
 */
import type { Player } from '../../../player/player.ts';
import { upTo } from './placing.play.ts';

export const win = async (player: Player) => {
  await player.tap('line14'); // which nobody ever said
  await player.wait(1);
  for (const id of upTo(12)) {
    await player.until(() => player.sees(`scene${id}`), `moment ${id} does not come`);
    if (id === 12) {
      await player.tap('line12'); // not in that pose
      await player.hold('lady', 0.9);
    }
    await player.tap(`line${id}`);
    await player.wait(1);
  }
};
