import { DoorCheckLevelBase } from './DoorCheckLevelBase.ts';
import type scene from './Level-28760.scene.ts';

/** A pair of boots beside her bed says more than any seal. */
export default class Level28760 extends DoorCheckLevelBase<typeof scene> {
  protected override readonly goals = { 11: { takes: ['xuezi'] } } as const;
  protected override readonly boxes = {
    baoxiang: { tap: 30, does: () => this.show('baoxiang2', 'xuezi') },
  } as const;
}
