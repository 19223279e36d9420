import type scene from './Level-26747.scene.ts';
import { MakeOverLevelBase } from './MakeOverLevelBase.ts';

/** Where he speaks once he has what that step brings: legs, and a head. */
const SPEAKS_AT: { readonly [step: number]: number } = { 1: -68, 3: 105 };

/** A toilet falls in love, and becomes a man from the feet up. */
export default class Level26747 extends MakeOverLevelBase<typeof scene> {
  /** The taller he is, the higher up he speaks. */
  protected override dress(name: string) {
    super.dress(name);
    this.at('zui').y = SPEAKS_AT[this.curStep] ?? this.at('zui').y;
  }
}
