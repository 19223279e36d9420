import { DoorCheckLevelBase } from './DoorCheckLevelBase.ts';
import type scene from './Level-28824.scene.ts';

/** Over his head when he sits. */
const SEATED = -45;

/** The emperor is put to bed: out of his robe, into the foot bath, and then somebody has to drive the sheep that he counts. */
export default class Level28824 extends DoorCheckLevelBase<typeof scene> {
  protected override readonly isStrict = true;
  protected override readonly beginsAtOnce = true;

  protected override readonly goals = {
    5: { shows: ['area_6'], does: () => void (this.at('talk1').y = SEATED) },
    6: { takes: ['new_9'], shows: ['area_14'] },
    13: { shows: ['bianzi'] },
    14: { takes: ['bianzi'] },
  } as const;

  /** He asks who it is, as if it were night, before the door opens. */
  protected override async arrive() {
    await this.speak('who');
    this.setShown('old_men', false);
    this.setShown('new_men', true);
    await super.arrive();
  }
}
