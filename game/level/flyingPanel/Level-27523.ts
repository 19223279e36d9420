import { FlyingPanelLevel } from './FlyingPanelLevel.ts';
import type scene from './Level-27523.scene.ts';

/** She wears whatever the panels bring, and her grandmother has a word for it. */
export default class Level27523 extends FlyingPanelLevel<typeof scene, 'nv'> {
  protected readonly outcomes = {
    1: { 1: { shows: ['toufa2'], hides: ['hair'] }, 2: { shows: ['toufa1'], hides: ['hair'] } },
    2: { 1: { shows: ['toushaa', 'toushab'] }, 2: { shows: ['fengguan'] } },
    3: { 1: { shows: ['tou3', 'zuihong'] }, 2: { shows: ['tou2'] } },
    4: { 1: { shows: ['peishi1'] }, 2: { shows: ['peishi2'] } },
    5: { 1: { shows: ['jiezi'] }, 2: { shows: ['zhijia'] } },
    6: { 1: { shows: ['tui3'], hides: ['shoes'] }, 2: { shows: ['tui2'], hides: ['shoes'] } },
    7: {
      0: { shows: ['yifu2'], hides: ['clothes'] },
      1: { shows: ['yifu3'], hides: ['clothes'] },
      2: { shows: ['yifu1'], hides: ['clothes'] },
    },
    8: { 1: { shows: ['hua'] }, 2: { shows: ['shanzi'] } },
  } as const;
  override readonly _rolePosX = [0, -130, 130] as const;
  override readonly flightSeconds = 5;
  override readonly _wallFarScale = 0.6;
  override readonly _wallMoveScale = 1.28;
  protected override readonly follows = { talkNv: 'nv' } as const;

  protected override react(step: number, taken: 0 | 1 | 2 | undefined, isRight: boolean) {
    this.playAnimation('nainai', isRight ? 'manyi' : 'shengqi', false).then(() =>
      this.playAnimation('nainai', 'animation'),
    );
    return super.react(step, taken, isRight);
  }

  protected showResult() {
    this.copyLook('nv', 'jiesuan_nv');
    if (this._isFault) this.playAnimation('jiesuan_nan', 'animation2');
  }
}
