import type scene from './Level-28388.scene.ts';
import { SlowRaceLevelBase } from './SlowRaceLevelBase.ts';

/** The slower he gets, the better. */
export default class Level28388 extends SlowRaceLevelBase<typeof scene> {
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
}
