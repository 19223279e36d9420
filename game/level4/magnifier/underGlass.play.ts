import type { Play, Player } from '../../../player/player.ts';
import type { Touch } from './UnderGlassLevelBase.ts';

/** A secret by its number; with a colon, the touch or the tool that finds it, or what it is taken off to: "121:up", "121>basket". */
type Secret = number | `${number}:${string}` | `${number}>${string}`;
export type Check = readonly [right: 0 | 1 | 2, ...secrets: readonly Secret[]];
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

async function find(player: Player, secret: Secret): Promise<void> {
  const [id, by] = `${secret}`.split(/[:>]/) as [string, string?];
  if (`${secret}`.includes('>')) await player.drag(`spot${id}`, by!);
  else if (!by) await player.drag('viewNode', `area${id}`);
  else if (TOUCHES[by]) await TOUCHES[by](player, `spot${id}`);
  else await player.drag(`tool_${by}`, `spot${id}`);
  await player.wait(0.5);
}

/** Finds everything and judges rightly. Whoever loses misjudges the second check three times. */
export function judgePlays<S>(...checks: readonly Check[]): { readonly win: Play<S>; readonly lose: Play<S> } {
  const play = (isWrong: boolean) => async (player: Player) => {
    for (const [i, [right, ...secrets]] of checks.entries()) {
      for (const secret of secrets) await find(player, secret);
      if (isWrong && i === 1) {
        for (let times = 0; times < 3; times++) await player.tap(`choose${2 - right}`);
        await player.revive();
      }
      for (const button of right === 2 ? [1, 2] : [right + 1]) await player.tap(`choose${button}`);
    }
  };
  return { win: play(false) as Play<S>, lose: play(true) as Play<S> };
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
        await player.tap(`choose${right + 1}`);
      };
      await (instead[i + 1] ?? ((_, all) => all()))(player, asMeant);
    }
  };
  return play as Play<S>;
}
