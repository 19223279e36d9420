import { tween } from '../../../engine/tween.ts';
import type scene from './Level-30980.scene.ts';
import { PhotoFixLevelBase } from './PhotoFixLevelBase.ts';

const LEGS = 3;
/** How far the tweezers pull, how often, and for how long each way. */
const PULL = { units: 250, times: 2, seconds: 0.3 };

/** Thirteen things to put right in any order. Two of them need a thing: the tweezers, and the horn that the boy has taken. */
export default class Level30980 extends PhotoFixLevelBase<typeof scene> {
  protected override readonly boxes = {
    area1Box: { id: 1, swipe: 'up', does: () => this.change('attendant1Sk', { hides: ['attendant1_liuhai'] }) },
    area2Box: { id: 2, tap: 15, does: () => void this.playAnimation('attendant1Sk', 'attendant1_shou') },
    tweezersBox: { id: LEGS, onto: 'tweezersNode' },
    area4Box: { id: 4, doubleTap: 'any', does: () => this.change('attendant2Sk', { hides: ['attendant2_lujiao'] }) },
    area5Box: { id: 5, doubleTap: 'any', does: () => this.change('heroSk', { shows: ['hero_shou'] }) },
    area6Box: { id: 6, tap: 15, does: () => this.change('heroSk', { hides: ['hero_huaixiao'], shows: ['face'] }) },
    hornBox: {
      id: 7,
      onto: 'hornNode',
      lifted: () => this.change('heroSk', { hides: ['hero_longjiao'] }),
      putBack: () => this.change('heroSk', { shows: ['hero_longjiao'] }),
      does: () => this.change('princeSk', { shows: ['prince_longjiao'] }),
    },
    area8Box: { id: 8, tap: 15, does: () => this.change('fatherSk', { hides: ['father_shengqi'], shows: ['face'] }) },
    area9Box: { id: 9, swipe: 'up', does: () => void this.playAnimation('fatherSk', 'father_tui2') },
    area10Box: {
      id: 10,
      swipe: 'right',
      does: () => this.change('motherSk', { hides: ['mother_yanzhu1'], shows: ['mother_yanzhu2'] }),
    },
    area11Box: { id: 11, tap: 15, does: () => this.change('motherSk', { hides: ['mother_yao'] }) },
    area12Box: { id: 12, tap: 15, does: () => this.change('princeSk', { hides: ['prince_kanhero'], shows: ['face'] }) },
    area13Box: { id: 13, swipe: 'down', does: () => this.change('princeSk', { shows: ['prince_xiuzi'] }) },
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
    this.change('attendant1Sk', { hides: ['attendant1_tuimao'] });
  }
}
