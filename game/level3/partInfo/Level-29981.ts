import type scene from './Level-29981.scene.ts';
import { TrayLevelBase } from './TrayLevelBase.ts';

/** The rain washes as well, once the window is open. */
export default class Level29981 extends TrayLevelBase<typeof scene> {
  protected readonly partInfo = 10;
  protected override readonly boxes = {
    chuang: { swipe: 'left', does: () => this.show('chuang2', 'area_6') },
  } as const;
}
