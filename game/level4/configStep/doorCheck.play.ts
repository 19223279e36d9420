import type { Play, Player } from '../../../player/player.ts';
import type { Scene } from '../../common/scene.ts';

/** The area for the next thing of the tray, or for one that has a name, or whatever else is done. */
type Deed<S extends Scene> = number | readonly [thing: string, area: number] | Play<S>;

/** Deeds one after the other; things that are all alike are taken in the order in which they lie. */
function doer<S extends Scene>(player: Player) {
  let next = 1;
  return async (deed: Deed<S>, isTaken = true) => {
    if (typeof deed === 'number') await player.drag(`gold${next}`, `area_${deed}`);
    else if (typeof deed === 'function') await deed(player as Parameters<Play<S>>[0]);
    else await player.drag(deed[0], `area_${deed[1]}`);
    if (typeof deed === 'number' && isTaken) next++;
  };
}

/** A room is made ready, and the last deed opens the door. Who loses does that after the first one, in spite of all warnings, and then the rest. */
export function doorPlays<S extends Scene>(
  ...deeds: readonly Deed<S>[]
): { readonly win: Play<S>; readonly lose: Play<S> } {
  const play = (isEarly: boolean) => async (player: Player) => {
    const act = doer<S>(player);
    for (const [i, deed] of deeds.entries()) {
      if (isEarly && i === 1) {
        for (let times = 0; times < 3; times++) await act(deeds.at(-1)!, false);
        await player.revive();
      }
      await act(deed);
    }
  };
  return { win: play(false) as Play<S>, lose: play(true) as Play<S> };
}

/** The same where nobody shuts the door again: one deed too few loses, and so does the door alone. */
export function finalDoorPlays<S extends Scene>(
  ...deeds: readonly Deed<S>[]
): { readonly win: Play<S>; readonly lose: Play<S>; readonly loseAtOnce: Play<S> } {
  const play = (...done: readonly Deed<S>[]) =>
    (async (player: Player) => {
      const act = doer<S>(player);
      for (const deed of done) await act(deed);
    }) as Play<S>;
  const door = deeds.at(-1)!;
  return { win: play(...deeds), lose: play(...deeds.slice(0, -2), door), loseAtOnce: play(door) };
}
