import type { Player } from '../../../player/player.ts';

type Given = `item${number}Box`;
type Hands = Player<Given | 'itemRoot' | 'man1Node' | 'man2Node'>;

interface Ways<P> {
  /** Given to the wrong one. */
  readonly swapped?: readonly number[];
  /** Things to be done before a thing is given. */
  readonly ready?: { readonly [id: number]: (player: P) => Promise<void> };
}

/** Gives whatever comes down to whom it suits, 1 or 2 for each thing. The two of a pair come in any order. */
export async function handOut<P extends Hands>(
  player: P,
  sides: string,
  { swapped = [], ready = {} }: Ways<P> = {},
): Promise<void> {
  const given: number[] = [];
  while (given.length < sides.length) {
    const come = () =>
      player
        .looksAt('itemRoot')
        .map(({ name }) => Number(/\d+/.exec(name)))
        .find(id => !given.includes(id));
    await player.until(() => come() !== undefined, 'nothing comes down');
    const id = come()!;
    given.push(id);
    await ready[id]?.(player);
    const isLeft = (sides[id - 1] === '1') !== swapped.includes(id);
    await player.drag(`item${id}Box`, isLeft ? 'man1Node' : 'man2Node');
  }
}
