import { ChangePlacesLevelBase } from '../eventScene/ChangePlacesLevelBase.ts';
import type scene from './Level-27111.scene.ts';

const NUMBERS = [1, 2, 3, 4, 5, 6, 7, 8, 9, 10, 11, 12] as const;
const [HAMMER, FORK] = [13, 14];

/** Each place has a recording. Two of the twelve won't stay without their tools. */
export default class Level27111 extends ChangePlacesLevelBase<typeof scene> {
  protected override readonly shuffles = 'inOneCycle';

  protected override readonly boxes = {
    ...this.#clips(),
    chuizi: {
      id: HAMMER,
      onto: 'move3',
      does: () => this.change('move3Sk' as never, { shows: ['ren10chuizi'] }),
    },
    yucha: { id: FORK, onto: 'move8', does: () => this.change('move8Sk' as never, { shows: ['ren5cha'] }) },
  } as const;

  #clips() {
    const clips = NUMBERS.map(i => [`click${i}`, { tap: 50, stays: true, does: () => void this.speak(`clip${i}`) }]);
    return Object.fromEntries(clips) as { readonly [N in (typeof NUMBERS)[number] as `click${N}`]: { tap: number } };
  }
}
