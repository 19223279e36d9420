import type { Node } from '../../../engine/node.ts';
import { SwipeWallLevelBase } from '../../stagecraft/SwipeWallLevelBase.ts';
import type scene from './Level-27562.scene.ts';

/** After a revive, before the wall comes on. */
const BREATH_SECONDS = 1.5;

/** She wears whatever the walls bring, and goes to the reunion in it. */
export default class Level27562 extends SwipeWallLevelBase<typeof scene, 'nv'> {
  protected override readonly outcomes = {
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

  protected hasLooked = this.firstTouch;

  protected override updateWall(): void {
    super.updateWall();
    this.holdWall(this.hasLooked);
  }

  protected override resume(): void {
    this.hasLooked = this.wait(BREATH_SECONDS);
    super.resume();
  }

  protected override takeSeat(seat: 1 | 2): void {
    super.takeSeat(seat);
    this.hurryOnceSeen();
  }

  protected override async openWall(handle: Node): Promise<void> {
    await super.openWall(handle);
    if (this._sureFire) this.hurry();
  }

  /** The same woman, and what she came in. */
  protected override showResult() {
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
