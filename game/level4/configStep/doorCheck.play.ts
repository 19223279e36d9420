import type { Play, Player } from '../../../player/player.ts';
import type { Scene } from '../../common/scene.ts';

/** The area for the next thing of the tray, or for one that has a name, or whatever else is done. */
type Deed<S extends Scene> = number | readonly [thing: string, area: number] | Play<S>;

/** Deeds one after the other; things that are all alike are taken in the order in which they lie. */
function inTurn<S extends Scene>(...deeds: readonly Deed<S>[]): Play<S> {
  const play = async (player: Player) => {
    const next = () => {
      let i = 1;
      while (!player.sees(`gold${i}`)) i++;
      return `gold${i}`;
    };
    for (const deed of deeds)
      if (typeof deed === 'number') await player.drag(next(), `area_${deed}`);
      else if (typeof deed === 'function') await deed(player as Parameters<Play<S>>[0]);
      else await player.drag(deed[0], `area_${deed[1]}`);
  };
  return play as Play<S>;
}

/** A room is made ready, and the last deed opens the door. Who loses does that after the first one. */
export function doorPlays<S extends Scene>(
  ...deeds: readonly Deed<S>[]
): { readonly win: Play<S>; readonly lose: Play<S> } {
  return { win: inTurn(...deeds), lose: inTurn(deeds[0]!, deeds.at(-1)!) };
}

/** The same, and one deed too few loses as well as the door alone. */
export function finalDoorPlays<S extends Scene>(
  ...deeds: readonly Deed<S>[]
): { readonly win: Play<S>; readonly lose: Play<S>; readonly loseAtOnce: Play<S> } {
  const door = deeds.at(-1)!;
  return { win: inTurn(...deeds), lose: inTurn(...deeds.slice(0, -2), door), loseAtOnce: inTurn(door) };
}
