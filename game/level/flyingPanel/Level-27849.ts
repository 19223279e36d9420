import type { Touch } from '../../../engine/touch.ts';
import { tween } from '../../../engine/tween.ts';
import { SwipeWallLevelBase } from '../../stagecraft/SwipeWallLevelBase.ts';
import { isAt } from '../../stagecraft/shapes.ts';
import type scene from './Level-27849.scene.ts';

/** She puts the rope away after that. */
const JUMPING_SECONDS = 1.5;

/** Two devils bring up a human child by the book. */
export default class Level27849 extends SwipeWallLevelBase<typeof scene, 'nvhai'> {
  /** The last finger came down on one of her parents. */
  protected isOnParent = false;

  protected override initAllEvent(): void {
    super.initAllEvent();
    const touched = ({ at }: Touch) =>
      void (this.isOnParent = [this.at('ba'), this.at('ma')].some(who => isAt(at, who)));
    this.at('HSlideRole').on('touchStart', touched, this);
  }
  /** Whoever pulls one parent to the other wants both: a hand shows how to get them, and she stays where she is. */
  protected override swipeRole(seat: 1 | 2): void {
    if (!this.isOnParent || !this.showOpening()) super.swipeRole(seat);
  }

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
