import { DubbingLevelBase } from './DubbingLevelBase.ts';
import type scene from './Level-27388.scene.ts';

export default class Level27388 extends DubbingLevelBase<typeof scene> {
  protected override readonly openers = {
    cake: { by: 'hold', after: [10, 11] },
    door: { by: 'right', after: [13] },
    quilt: { by: 'hold', after: [] },
  } as const;
}
