import type scene from './Level-25128.scene.ts';
import { RenovationLevelBase } from './RenovationLevelBase.ts';

const CARD = 2;

/** Nothing is sold to her before she can prove who she is. A squirrel sits behind the branch, and nobody would know the lucky cat under its dust. */
export default class Level25128 extends RenovationLevelBase<typeof scene> {
  readonly #toOwner = { when: () => this.completed.has(CARD) };
  protected override readonly reactions = Object.fromEntries([1, 3, 4, 5, 6, 8].map(id => [id, this.#toOwner]));
  protected override readonly boxes = {
    branch: { swipe: 'right', brings: ['area_7'] },
    dust: { tap: 30, brings: ['area_8'] },
  } as const;
}
