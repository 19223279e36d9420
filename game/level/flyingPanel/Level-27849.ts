import { tween } from '../../../engine/tween.ts';
import { SwipeWallLevelBase } from '../../stagecraft/SwipeWallLevelBase.ts';
import type scene from './Level-27849.scene.ts';

/** She puts the rope away after that. */
const JUMPING_SECONDS = 1.5;

/** Two devils bring up a human child by the book. */
export default class Level27849 extends SwipeWallLevelBase<typeof scene, 'nvhai'> {
  /** She grows with what she eats, and again when she goes to school. */
  protected override wear(step: number, taken: 0 | 1 | 2 | undefined): void {
    super.wear(step, taken);
    if (step === 1) this.playAnimation('baobao', taken === 2 ? 'happy' : 'cries');
    if (step === 2) {
      this.hide('baobao');
      this.show('nvhai');
    }
    if (step === 4 && taken === 2)
      this.after(JUMPING_SECONDS, () => this.change('nvhai', { hides: this.lookOf('4_2').shows }));
    if (step === 5) tween(this.at('nvhai')).to(0.5, { scale: 1.28 }, 'backOut').start();
  }
}
