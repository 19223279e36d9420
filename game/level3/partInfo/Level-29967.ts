import type scene from './Level-29967.scene.ts';
import { TrayLevelBase } from './TrayLevelBase.ts';

/** A poet lives behind the landscape on the wall. */
export default class Level29967 extends TrayLevelBase<typeof scene> {
  protected readonly partInfo = 10;
  protected override readonly boxes = {
    hua6: { doubleTap: 'hua6', does: () => this.show('huakuang', 'area_6') },
  } as const;
}
