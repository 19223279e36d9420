import { DubbingLevelBase } from './DubbingLevelBase.ts';
import type scene from './Level-27244.scene.ts';

export default class Level27244 extends DubbingLevelBase<typeof scene> {
  protected override readonly openers = { curtain: { by: 'left', after: [19] } } as const;
  protected override readonly voiced = {
    1: 'start',
    2: 'start2',
    3: 'scene2',
    5: 'scene3',
    7: 'scene4',
    8: 'scene4_2',
    11: 'scene5',
    12: 'scene5_2',
    18: 'scene6',
  };
}
