import type scene from './Level-29788.scene.ts';
import { TrayLevelBase } from './TrayLevelBase.ts';

/** Any cat does for any job. The clothes are in the wardrobe. */
export default class Level29788 extends TrayLevelBase<typeof scene> {
  protected override readonly partInfo = 11;

  protected override readonly boxes = { gui: { tap: 30, does: () => this.swap('gui1', 'gui2', 'area_7') } } as const;
}
