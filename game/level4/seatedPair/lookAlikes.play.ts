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

/**
 * All tests, those in the room by their touch. Whoever loses catches the second honest one, and after the revive, at once or in
 * the end, does it better.
 */
export function catchPlays<S>(
  count: number,
  by: Touches = {},
  opener?: Touch,
  losesAtOnce = false,
): { readonly win: Play<S>; readonly lose: Play<S> } {
  const test = async (player: Player, id: number, isWrong = false) => {
    await touch(player, `test${id}`, by[id]);
    await player.tap(isWrong ? 'choose2' : 'choose1');
    if (!isWrong && player.sees('choose2')) await player.tap('choose2');
  };
  const from = async (player: Player, first: number) => {
    for (let id = first; id <= count; id++) await test(player, id);
  };
  const win = async (player: Player) => {
    if (opener) await touch(player, 'opener', opener);
    await from(player, 1);
  };
  const lose = async (player: Player) => {
    if (opener) await touch(player, 'opener', opener);
    await test(player, 1);
    await test(player, 2, true);
    if (!losesAtOnce) await from(player, 3);
    await player.revive();
    await from(player, 2);
  };
  return { win: win as Play<S>, lose: lose as Play<S> };
}
