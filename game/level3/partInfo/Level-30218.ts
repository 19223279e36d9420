import type scene from './Level-30218.scene.ts';
import { TrayLevelBase } from './TrayLevelBase.ts';

/** Uncle reads the paper. */
export default class Level30218 extends TrayLevelBase<typeof scene> {
  protected readonly partInfo = 8;
  protected override readonly boxes = {
    baozhi: { swipe: 'down', does: () => this.show('area_4') },
  } as const;
}
