import type { Play, Player } from '../../../player/player.ts';
import type { Scene } from '../../common/scene.ts';

/**
 * A room is made ready: a number is the area for the next thing of the tray, anything else is done by hand. The last one
 * is the door. Who loses opens it after the first deed, though somebody has warned of it, and then does the rest.
 */
export function doorPlays<S extends Scene>(
  ...deeds: readonly (number | Play<S>)[]
): { readonly win: Play<S>; readonly lose: Play<S> } {
  const play = (isEarly: boolean) => async (player: Player) => {
    const door = deeds.at(-1);
    let next = 1;
    for (const [i, deed] of deeds.entries()) {
      if (isEarly && i === 1) {
        for (let times = 0; times < 3; times++) await player.drag(`gold${next}`, `area_${door}`);
        await player.revive();
      }
      if (typeof deed === 'number') await player.drag(`gold${next++}`, `area_${deed}`);
      else await deed(player as Parameters<Play<S>>[0]);
    }
  };
  return { win: play(false) as Play<S>, lose: play(true) as Play<S> };
}
