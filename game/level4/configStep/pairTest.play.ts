import type { Play, Player } from '../../../player/player.ts';

/** How the thing for a pair is used, if it isn't carried to the two: what is opened before, and a gesture. */
type Test = (player: Player) => Promise<void>;

/**
 * Listens to what the left one says, and knows who is who: `truths` are the lines of those who are looked for. Where the things
 * may be tried in any `order`, that can be told.
 */
export function pickPlays<S>(
  truths: readonly string[],
  tests: { readonly [id: number]: Test } = {},
  order: readonly number[] = truths.map((_, i) => i + 1),
): { readonly win: Play<S>; readonly lose: Play<S> } {
  const play = (isWrong: boolean) => async (player: Player) => {
    for (const id of order) {
      await (tests[id]?.(player) ?? player.drag(`thing_${id}`, 'both'));
      await player.until(() => player.sees('left_talk'), 'the left one says nothing');
      const isLeft = player.reads('left_talk').replaceAll('\n', '') === truths[id - 1];
      await player.tap(isLeft === (isWrong && id === 2) ? 'pick_right' : 'pick_left');
    }
  };
  return { win: play(false) as Play<S>, lose: play(true) as Play<S> };
}
