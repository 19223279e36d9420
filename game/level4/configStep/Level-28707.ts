import { DoorCheckLevelBase } from './DoorCheckLevelBase.ts';
import type scene from './Level-28707.scene.ts';

/** Her suitcase is in the wardrobe. */
export default class Level28707 extends DoorCheckLevelBase<typeof scene> {
  protected override readonly boxes = {
    guimen: { doubleTap: 'guimen', does: () => this.show('guizi2', 'area_11') },
  } as const;
}
