import { tween } from '../../../engine/tween.ts';
import type scene from './Level-30980.scene.ts';
import { PhotoFixLevelBase } from './PhotoFixLevelBase.ts';

const LEGS = 3;
/** How far the tweezers pull, how often, and for how long each way. */
const PULL = { units: 250, times: 2, seconds: 0.3 };

/** Thirteen things to put right in any order. Two of them need a thing: the tweezers, and the horn that the boy has taken. */
export default class Level30980 extends PhotoFixLevelBase<typeof scene> {
  protected override readonly boxes = {
    area1Box: { id: 1, swipe: 'up', does: () => this.updataSlot('attendant1Sk', 'attendant1_liuhai', 0) },
    area2Box: { id: 2, tap: 15, does: () => this.updataSlot('attendant1Sk', 'attendant1_shou', 1) },
    tweezersBox: { id: LEGS, onto: 'tweezersNode' },
    area4Box: { id: 4, doubleTap: 'any', does: () => this.updataSlot('attendant2Sk', 'attendant2_lujiao', 0) },
    area5Box: { id: 5, doubleTap: 'any', does: () => this.updataSlot('heroSk', 'hero_shou', 1) },
    area6Box: { id: 6, tap: 15, does: () => this.change('heroSk', { hides: ['hero_huaixiao'], shows: ['face'] }) },
    hornBox: {
      id: 7,
      onto: 'hornNode',
      lifted: () => this.updataSlot('heroSk', 'hero_longjiao', 0),
      putBack: () => this.updataSlot('heroSk', 'hero_longjiao', 1),
      does: () => this.updataSlot('princeSk', 'prince_longjiao', 1),
    },
    area8Box: { id: 8, tap: 15, does: () => this.change('fatherSk', { hides: ['father_shengqi'], shows: ['face'] }) },
    area9Box: { id: 9, swipe: 'up', does: () => void this.playAnimation('fatherSk', 'father_tui2') },
    area10Box: {
      id: 10,
      swipe: 'right',
      does: () => this.change('motherSk', { hides: ['mother_yanzhu1'], shows: ['mother_yanzhu2'] }),
    },
    area11Box: { id: 11, tap: 15, does: () => this.updataSlot('motherSk', 'mother_yao', 0) },
    area12Box: { id: 12, tap: 15, does: () => this.change('princeSk', { hides: ['prince_kanhero'], shows: ['face'] }) },
    area13Box: { id: 13, swipe: 'down', does: () => this.updataSlot('princeSk', 'prince_xiuzi', 1) },
  } as const;

  protected override async act(id: number) {
    if (id !== LEGS) return;
    const { units, times, seconds } = PULL;
    this.show('tweezersSk');
    await tween(this.at('tweezersSk'))
      .by(seconds, { y: -units })
      .by(seconds, { y: units })
      .repeat(times)
      .start()
      .done();
    this.hide('tweezersSk');
    this.updataSlot('attendant1Sk', 'attendant1_tuimao', 0);
  }
}
