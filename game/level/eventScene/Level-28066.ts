import type scene from './Level-28066.scene.ts';
import { RegisterEventLevelBase } from './RegisterEventLevelBase.ts';

/** Nine things let her breathe at the bottom of a pool. Whatever lifts her, lights up or sneezes gives her away. */
export default class Level28066 extends RegisterEventLevelBase<typeof scene> {
  /** What is left of his patience. */
  protected override showProgress(): void {
    this.fillBar(1 - this.curScore / this.totalScore, '');
  }
}
