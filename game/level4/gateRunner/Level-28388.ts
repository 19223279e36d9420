import type scene from './Level-28388.scene.ts';
import { type Pick, SpeedGateLevelBase } from './SpeedGateLevelBase.ts';

/** The slower he gets, the better. */
export default class Level28388 extends SpeedGateLevelBase<typeof scene, 'mainSk' | 'mainSk2'> {
  protected readonly answer = [1, 1, 1, 1, 1, 1, 1, 1, 3] as const;
  protected override readonly dressed = ['mainSk', 'mainSk2'] as const;
  protected readonly looks = {
    1: { 1: { shows: ['xizhuang'] }, 2: { shows: ['yundongfu'] } },
    2: { 1: { shows: ['tuoxie'], hides: ['shoes'] }, 2: { shows: ['paoxie'], hides: ['shoes'] } },
    3: { 1: { shows: ['beiguo'] }, 2: { shows: ['chibang'] } },
    4: { 1: { shows: ['heiyanquan'] } },
    5: { 1: { shows: ['liuhai'] }, 2: { shows: ['mojing'] } },
    6: { 1: { shows: ['e'] } },
    9: { 3: { shows: ['xian'], hides: ['e'] } },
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
}
