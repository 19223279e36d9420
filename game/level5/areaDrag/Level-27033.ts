import type scene from './Level-27033.scene.ts';
import { RenovationLevelBase } from './RenovationLevelBase.ts';

const [TEACHER, RICH, PHONE] = [3, 5, 10];
/** Until the dinner is there. */
const CALL_SECONDS = 3;

/** Thirty years pass for whoever gets a clock. The rich one doesn't come, until the teacher telephones. */
export default class Level27033 extends RenovationLevelBase<typeof scene> {
  protected override readonly reactions = {
    [PHONE]: {
      takes: ['phone'],
      when: () => this.#isMissed,
      does: () => this.hide('new_3', 'new_5'),
    },
  } as const;

  get #isMissed(): boolean {
    return this.completed.has(TEACHER) && this.completed.has(RICH);
  }
  /** She is seen calling before anybody comes. */
  protected override async finishByIndex(id: number): Promise<void> {
    if (id === PHONE) {
      this.isTalking = true;
      await this.wait(CALL_SECONDS);
    }
    super.finishByIndex(id);
  }
  /** Somebody who isn't there says nothing, and is missed with the next step. */
  protected override async itemSound(id: number): Promise<void> {
    if (id === RICH) this.follow(`${id}`);
    else await super.itemSound(id);
  }
  protected override wishNow(): readonly string[] {
    return super.wishNow().filter(wish => wish !== `wish_${PHONE}` || this.#isMissed);
  }
}
