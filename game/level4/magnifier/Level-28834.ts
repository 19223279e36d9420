import { GuestInspectionLevelBase } from './GuestInspectionLevelBase.ts';
import type scene from './Level-28834.scene.ts';

const SPIDER = 5;

/** The last guest has nothing to find. She gives herself away when a fly comes near. */
export default class Level28834 extends GuestInspectionLevelBase<typeof scene> {
  protected override readonly boxes = {
    step5Box: { onto: 'guest', when: () => this.step === SPIDER, does: () => this.reveal('5_1') },
  } as const;
}
