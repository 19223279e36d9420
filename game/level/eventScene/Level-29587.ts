import type scene from './Level-29587.scene.ts';
import { TurnsLevelBase } from './TurnsLevelBase.ts';

const TRIES = 3;

/** Eight things for a family that stands in the water. */
export default class Level29587 extends TurnsLevelBase<typeof scene> {
  protected readonly places = ['dadBox', 'babyBox', 'grannyBox', 'grandpaBox', 'mumBox', 'catBox'] as const;
  protected override readonly tapsPlaces = false;

  /** How many wrong ones are left is only written there: one is enough to lose in the end. */
  protected override arrive(strayedTo = ''): void | Promise<void> {
    if (strayedTo) this.setText('remainLbl', `${Math.max(0, TRIES - this.mistakes.made - 1)}`);
    return super.arrive(strayedTo);
  }
}
