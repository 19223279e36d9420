import type scene from './Level-24992.scene.ts';
import { MakeoverLevelBase } from './MakeoverLevelBase.ts';

/** He can only be cut in the mirror, which is under a towel. */
export default class Level24992 extends MakeoverLevelBase<typeof scene> {
  protected override readonly boxes = {
    towel: { swipe: 'down', brings: ['area_8'] },
  } as const;
}
