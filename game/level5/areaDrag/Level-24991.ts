import type scene from './Level-24991.scene.ts';
import { RenovationLevelBase } from './RenovationLevelBase.ts';

const [ENGINE, LEAK, NET] = [1, 3, 4];

/** He takes no money from her, but he eats what she gives him. Nobody hurries with a leak, or stops it before there is another way to get fish. */
export default class Level24991 extends RenovationLevelBase<typeof scene> {
  protected override readonly reactions = {
    [ENGINE]: { when: () => this.completed.has(LEAK) },
    [LEAK]: { when: () => this.completed.has(NET) },
    7: { brings: ['bun'] },
    8: { takes: ['bun'] },
  } as const;
}
