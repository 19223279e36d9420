import type scene from './Level-28808.scene.ts';
import { SlowRaceLevelBase } from './SlowRaceLevelBase.ts';
import type { Pick } from './SpeedGateLevelBase.ts';

/** The slower he gets, the better. Nothing on the last wall helps: he jumps, and stays where he is. */
export default class Level28808 extends SlowRaceLevelBase<typeof scene> {
  protected override readonly dressed = ['mainSk', 'mainSk2'] as const;
  protected readonly looks = {
    1: { 1: { shows: ['houpao'] }, 2: { shows: ['duanda'] } },
    2: { 1: { shows: ['muji'], hides: ['shoes'] }, 2: { shows: ['caoxie'], hides: ['shoes'] } },
    3: { 1: { shows: ['yaogui'] }, 2: { shows: ['fengzheng'] } },
    5: { 1: { shows: ['caoyao'] } },
    6: { 1: { shows: ['wugui'] } },
  } as const;
  protected override readonly deeds = {
    USlideTiao: { tip: 9, does: () => this.take(3), says: 'jumped' },
  } as const;

  protected override updateWall(): void {
    super.updateWall();
    this.tell(`hint_${this.curStep}`);
  }
  protected override happens(step: number, pick: Pick) {
    if (step === 8) this.show('USlideTiao');
    if (pick === 3) this.playAnimation('mainSk', 'leaps');
  }
}
