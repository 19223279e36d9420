import type scene from './Level-28808.scene.ts';
import { type Pick, SpeedGateLevelBase } from './SpeedGateLevelBase.ts';

/** The slower he gets, the better. Nothing on the last wall helps: he jumps, and stays where he is. */
export default class Level28808 extends SpeedGateLevelBase<typeof scene, 'mainSk' | 'mainSk2'> {
  protected readonly answer = [1, 1, 1, 1, 1, 1, 1, 1, 3] as const;
  protected override readonly dressed = ['mainSk', 'mainSk2'] as const;
  protected readonly looks = {
    1: { 1: { shows: ['houpao'] }, 2: { shows: ['duanda'] } },
    2: { 1: { shows: ['muji'], hides: ['shoes'] }, 2: { shows: ['caoxie'], hides: ['shoes'] } },
    3: { 1: { shows: ['yaogui'] }, 2: { shows: ['fengzheng'] } },
    5: { 1: { shows: ['caoyao'] } },
    6: { 1: { shows: ['wugui'] } },
  } as const;
  protected override readonly deeds = {
    USlideTiao: { tip: 9, does: () => this.take(3) },
  } as const;
  override speed = 220;
  override curScore = 100;

  protected opening() {
    return this.speak('start', 'start1');
  }
  protected gain(step: number, pick: Pick) {
    if (pick === 9) return 0;
    if (pick !== this.answer[step - 1]) return 10;
    return step === 9 ? -20 : -10;
  }
  protected scoreText() {
    return `当前速度：${this.curScore}m/s`;
  }

  protected override happens(step: number, pick: Pick) {
    if (step === 8) this.show('USlideTiao');
    if (pick === 3) this.playAnimation('mainSk', 'leaps');
  }
}
