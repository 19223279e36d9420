import { DoorCheckLevelBase } from './DoorCheckLevelBase.ts';
import type scene from './Level-28687.scene.ts';

/** The founder's beard comes off his picture, and fits. */
export default class Level28687 extends DoorCheckLevelBase<typeof scene> {
  protected override readonly deeds = {
    6: () => this.show('huzi'),
    9: () => this.change('mainSk', { hides: ['hat'] }),
  } as const;
}
