import type { Play, Player } from '../../../player/player.ts';
import type { Scene } from '../../common/scene.ts';

/** The area for the next thing of the tray, or for one that has a name, or whatever else is done. */
type Deed<S extends Scene> = number | readonly [thing: string, area: number] | Play<S>;

/** A room is made ready, and the last deed opens the door. Who loses does that after the first one, in spite of all warnings, and then the rest. */
export function doorPlays<S extends Scene>(
  ...deeds: readonly Deed<S>[]
): { readonly win: Play<S>; readonly lose: Play<S> } {
  const play = (isEarly: boolean) => async (player: Player) => {
    let next = 1;
    const act = async (deed: Deed<S>) => {
      if (typeof deed === 'number') await player.drag(`gold${next}`, `area_${deed}`);
      else if (typeof deed === 'function') await deed(player as Parameters<Play<S>>[0]);
      else await player.drag(deed[0], `area_${deed[1]}`);
    };
    for (const [i, deed] of deeds.entries()) {
      if (isEarly && i === 1) {
        for (let times = 0; times < 3; times++) await act(deeds.at(-1)!);
        await player.revive();
      }
      await act(deed);
      if (typeof deed === 'number') next++;
    }
  };
  return { win: play(false) as Play<S>, lose: play(true) as Play<S> };
}
