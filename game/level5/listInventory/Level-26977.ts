import type scene from './Level-26977.scene.ts';
import { StepGateListLevelBase } from './StepGateListLevelBase.ts';

/** Tools that lose at once lie in front, where no other one leaves its place to them. */
const DEADLY = ['card_scalpel', 'card_clamp'] as const;

export default class Level26977 extends StepGateListLevelBase<typeof scene> {
  protected override initNode(): void {
    super.initNode();
    for (const card of DEADLY) this.named(card).zIndex = -1;
  }
}
