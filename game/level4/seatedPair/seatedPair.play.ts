import type { Play, Player } from '../../../player/player.ts';

type Touch = 'tap' | 'double' | 'hold' | 'up' | 'down' | 'left' | 'right';
type Deed = (player: Player) => Promise<void>;
/** "drawer down", "knife > tree": what opens or makes a thing, unless that has been done. */
type Opening = `${string} ${Touch}` | `${string} > ${string}`;
/** How a test is made: given to the two or to the host, done by hand, or after something else. */
export type Way = 'give' | 'host' | Touch | Deed | readonly [...before: Opening[], then: 'give' | 'host'];

async function byHand(player: Player, thing: string, touch: Touch): Promise<void> {
  if (touch === 'tap') await player.tap(thing);
  else if (touch === 'double') await player.doubleTap(thing);
  else if (touch === 'hold') await player.hold(thing, 1.8);
  else await player.swipe(thing, touch);
}

async function open(player: Player, opening: Opening): Promise<void> {
  const [thing, how, onto] = opening.split(' ') as [string, Touch | '>', string];
  if (!player.sees(thing)) return;
  if (how === '>') await player.drag(thing, onto);
  else await byHand(player, thing, how);
}

async function test(player: Player, id: number, way: Way): Promise<void> {
  if (typeof way === 'function') return way(player);
  if (typeof way === 'object') {
    for (const opening of way.slice(0, -1)) await open(player, opening as Opening);
    return test(player, id, way.at(-1) as 'give' | 'host');
  }
  if (way === 'give' || way === 'host') return player.drag(`prop_${id}`, way === 'give' ? 'leftNode' : 'handNode');
  return byHand(player, player.sees(`part_${id}_1`) ? `part_${id}_1` : `old_${id}`, way);
}

/**
 * All tests in their order. `lose` catches the honest one of the second pair, `loseByTrap` gives `trap` to the two; both are
 * revived and do better. With a test in which both are impostors, `loseByOne` catches only one.
 */
export function pairPlays<S>(
  ways: readonly Way[],
  {
    trap,
    instead,
    both,
    atOnce,
  }: { readonly trap?: string; readonly instead?: number; readonly both?: number; readonly atOnce?: true } = {},
) {
  const judge = async (player: Player, id: number, isWrong = false) => {
    await test(player, id, ways[id - 1]!);
    if (isWrong) return player.tap('choose2');
    if (id !== both) return player.tap('choose1');
    await player.drag('choose1', 'choose2');
    await player.tap('choose3');
  };
  const all = ways.map((_, i) => i + 1);
  const judgeAll = async (player: Player, ids: readonly number[], wrong?: number) => {
    for (const id of ids) await judge(player, id, id === wrong);
  };
  const without = (id: number) => all.filter(one => one !== id);
  const plays = {
    win: (player: Player) => judgeAll(player, all),
    lose: async (player: Player) => {
      await judgeAll(player, atOnce ? [1, 2] : all, 2);
      await player.revive();
      await judgeAll(player, without(1));
    },
    ...(both && {
      loseByOne: async (player: Player) => {
        await judgeAll(player, all, both);
        await player.revive();
        await judgeAll(player, all.slice(both - 1));
      },
    }),
    ...(trap && {
      loseByTrap: async (player: Player) => {
        await player.drag(trap, 'rightNode');
        await player.tap('choose1');
        await judgeAll(player, without(instead ?? 0));
        await player.revive();
        await judgeAll(player, all);
      },
    }),
  };
  return plays as unknown as { readonly [name in 'win' | 'lose' | 'loseByTrap' | 'loseByOne']: Play<S> };
}
