import { DoorCheckLevelBase } from './DoorCheckLevelBase.ts';
import type scene from './Level-29057.scene.ts';

/** The emperor's new clothes hang in the wardrobe. */
export default class Level29057 extends DoorCheckLevelBase<typeof scene> {
  protected override readonly boxes = {
    guizi: { doubleTap: 'guizi', does: () => this.show('guizi2', 'yijia') },
  } as const;
}
