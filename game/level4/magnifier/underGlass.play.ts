import type { Play, Player } from '../../../player/player.ts';
import type { Touch } from './secrets.ts';

/**
 * A secret by its number; with a colon, the touch or the tool that finds it, or what it is taken off to: "121:up", "121>basket".
 */
type Secret = number | `${number}:${string}` | `${number}>${string}`;
/** Without a button, what is found last ends the check. */
export type Check = readonly [right: 0 | 1 | 2 | 'none', ...secrets: readonly Secret[]];
type Deed = (player: Player, spot: string) => Promise<void>;
const TOUCHES: Readonly<Record<string, Deed>> = {
  tap: (player, spot) => player.tap(spot),
  double: (player, spot) => player.doubleTap(spot),
  hold: (player, spot) => player.hold(spot, 0.8),
  up: (player, spot) => player.swipe(spot, 'up'),
  down: (player, spot) => player.swipe(spot, 'down'),
  left: (player, spot) => player.swipe(spot, 'left'),
  right: (player, spot) => player.swipe(spot, 'right'),
} satisfies Record<Touch, Deed>;

/** Taps the glass over a place. */
export async function look<Name extends string>(player: Player<Name>, area: NoInfer<Name>): Promise<void> {
  await player.drag('viewNode' as Name, area);
  await player.tap('viewNode' as Name);
}

async function find(player: Player, secret: Secret): Promise<void> {
  const [id, by] = `${secret}`.split(/[:>]/) as [string, string?];
  if (`${secret}`.includes('>')) await player.drag(`spot${id}`, by!);
  else if (!by) await look(player, `area${id}`);
  else if (TOUCHES[by]) await TOUCHES[by](player, `spot${id}`);
  else await player.drag(`tool_${by}`, `spot${id}`);
  await player.wait(0.5);
}

async function choose(player: Player, right: Check[0]): Promise<void> {
  if (right === 'none') return;
  if (right === 2) await player.drag('choose1', 'choose2');
  await player.tap(`choose${right + 1}`);
}

type Plays<S> = { readonly [name in 'win' | 'lose' | 'loseEarly' | 'loseAndJudgeAgain']: Play<S> };

/** Finds everything and judges rightly. Whoever loses misjudges the second check, or judges it before he has looked. */
export function judgePlays<S>(...checks: readonly Check[]): Plays<S> {
  const judge = async (player: Player, [right, ...secrets]: Check, isEarly = false) => {
    for (const secret of isEarly ? secrets.slice(0, 1) : secrets) await find(player, secret);
    await choose(player, right);
  };
  const from = async (player: Player, first: number) => {
    for (const check of checks.slice(first)) await judge(player, check);
  };
  const lose = async (player: Player) => {
    const [first, [right, ...secrets]] = checks as [Check, Check];
    await judge(player, first);
    await judge(player, [right === 0 ? 1 : 0, ...secrets]);
    await from(player, 2);
  };
  const plays = {
    win: (player: Player) => from(player, 0),
    lose,
    loseEarly: async (player: Player) => {
      await judge(player, checks[0]!);
      await judge(player, checks[1]!, true);
      await from(player, 2);
    },
    loseAndJudgeAgain: async (player: Player) => {
      await lose(player);
      await player.revive();
      await judge(player, [checks[1]![0]]);
      await from(player, 2);
    },
  };
  return plays as unknown as Plays<S>;
}

/** Finds everything and judges rightly, where a verdict is final. In some checks something else is done `instead`. */
export function finalPlay<S>(
  checks: readonly Check[],
  instead: Readonly<Record<number, (player: Player, asMeant: () => Promise<void>) => Promise<void>>> = {},
): Play<S> {
  const play = async (player: Player) => {
    for (const [i, [right, ...secrets]] of checks.entries()) {
      const asMeant = async () => {
        for (const secret of secrets) await find(player, secret);
        await choose(player, right);
      };
      await (instead[i + 1] ?? ((_, all) => all()))(player, asMeant);
    }
  };
  return play as Play<S>;
}
