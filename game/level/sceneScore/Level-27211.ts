import type scene from './Level-27211.scene.ts';
import { MakeOverLevelBase } from './MakeOverLevelBase.ts';

/** The fever of the fourth patient comes from what she keeps on her head. */
export default class Level27211 extends MakeOverLevelBase<typeof scene> {
  protected override readonly boxes = {
    box4: { id: 4, swipe: 'up' },
  } as const;
}
