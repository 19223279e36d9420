import type { Play, Player } from '../../../player/player.ts';
import type { Touch } from './lookAlikes.scene.ts';

type Touches = Readonly<Record<number, Touch>>;

async function touch(player: Player, thing: string, by: Touch | undefined): Promise<void> {
  if (!by) await player.drag(thing, 'mainNode');
  else if (by === 'tap') await player.tap(thing);
  else if (by === 'double') await player.doubleTap(thing);
  else if (by === 'hold') await player.hold(thing, 0.8);
  else await player.swipe(thing, by);
}

/** All tests, those in the room by their touch. Whoever loses catches the second honest one three times. */
export function catchPlays<S>(
  count: number,
  by: Touches = {},
  opener?: Touch,
): { readonly win: Play<S>; readonly lose: Play<S> } {
  const play = (isWrong: boolean) => async (player: Player) => {
    if (opener) await touch(player, 'opener', opener);
    for (let id = 1; id <= count; id++) {
      await touch(player, `test${id}`, by[id]);
      if (isWrong && id === 2) {
        for (let times = 0; times < 3; times++) await player.tap('choose2');
        await player.revive();
      }
      await player.tap('choose1');
      if (player.sees('choose2')) await player.tap('choose2');
    }
  };
  return { win: play(false) as Play<S>, lose: play(true) as Play<S> };
}
