import type { Player } from '../../../player/player.ts';
import { reach } from './placing.play.ts';

/** Takes things that bear the name of the kind on the sign. */
export const win = async (player: Player) => {
  await player.wait(2);
  while (!player.isOver) {
    const kind = player.reads('typeString').replace(':', '');
    const thing = player.looksAt('things').find(({ name }) => name.startsWith(`${kind}_`));
    if (!thing) {
      await player.wait(0.5);
      continue;
    }
    await reach(player, thing.name, 'things');
    await player.tap(thing.name);
    await player.wait(0.5);
  }
};
