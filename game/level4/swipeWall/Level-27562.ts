import type scene from './Level-27562.scene.ts';
import { SwipeWallLevelBase } from './SwipeWallLevelBase.ts';

/** She wears whatever the walls bring, and goes to the reunion in it. */
export default class Level27562 extends SwipeWallLevelBase<typeof scene, 'nv'> {
  protected readonly outcomes = {
    1: { 1: { shows: ['toufa2'], hides: ['hair'] }, 2: { shows: ['toufa1'], hides: ['hair'] } },
    2: { 1: { shows: ['zhuang1'] }, 2: { shows: ['zhuang2', 'kouhong'] } },
    3: { 1: { shows: ['erhuang'] }, 2: { shows: ['yanjing'] } },
    4: { 1: { shows: ['lifu1'], hides: ['clothes'] }, 2: { shows: ['waitao'] } },
    5: { 1: { shows: ['lifu2'] }, 2: { shows: ['txu'] } },
    6: { 1: { shows: ['baobao2'] }, 2: { shows: ['baobao1'] } },
    7: { 0: { shows: ['yaoshi2'] }, 1: { shows: ['danche'] }, 2: { shows: ['yaoshi1'] } },
    8: { 1: { shows: ['siwa'] }, 2: { shows: ['kuzi'] } },
    9: { 1: { shows: ['xie1'], hides: ['shoes'] }, 2: { shows: ['xie2'], hides: ['shoes'] } },
    10: { 0: { shows: ['heika'] }, 1: { shows: ['touhua'] }, 2: { shows: ['weiqun'] } },
  } as const;

  protected override readonly follows = { talk: 'nv' } as const;

  /** The same woman, and what she came in. */
  protected showResult() {
    this.copyLook('nv', 'jiesuan2');
    for (const [ride, key] of [
      ['3', 'yaoshi2'],
      ['6', 'yaoshi1'],
      ['7', 'danche'],
    ] as const) {
      this.named(ride).active = this.figure('nv').slotAlpha(key) === 1;
    }
  }

  protected override async celebrate() {
    await this.playAnimation('jiesuan1', 'animation3', false);
    this.playAnimation('jiesuan1', 'animation2');
  }
}
