import { DubbingLevelBase } from './DubbingLevelBase.ts';
import type scene from './Level-27244.scene.ts';

export default class Level27244 extends DubbingLevelBase<typeof scene> {
  protected override readonly openers = { curtain: { by: 'left', after: [19] } } as const;
}
