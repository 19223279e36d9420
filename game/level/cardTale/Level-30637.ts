import type { Touch } from '../../../engine/touch.ts';
import { isAt } from '../../stagecraft/shapes.ts';
import { MakeOverLevelBase } from '../sceneScore/MakeOverLevelBase.ts';
import type scene from './Level-30637.scene.ts';

/** Her arm follows the finger as far as it goes, and the red envelope is not out of reach. */
export default class Level30637 extends MakeOverLevelBase<typeof scene> {
  protected override readonly leaver = 'nv';
  protected override readonly boxes = {
    touchArea: { id: 5, onto: 'checkArea', within: 1000, when: () => this.isReached !== false },
  } as const;
  /** Whether the hand is there, while a finger stretches it. */
  isReached: boolean | undefined;

  protected override initLevelNode() {
    super.initLevelNode();
    const area = this.at('touchArea');
    area.on('touchStart', (touch: Touch) => this.#stretch(touch), this);
    area.on('touchMove', (touch: Touch) => this.#stretch(touch), this);
    for (const end of ['touchEnd', 'touchCancel']) area.on(end, () => this.#letGo(), this);
  }

  #letGo() {
    this.hide('shouRoot');
    this.after(0, () => (this.isReached = undefined));
  }

  #stretch({ at }: Touch) {
    if (!this.isAsking) return;
    this.show('shouRoot');
    const [arm, hand] = [this.at('gebo'), this.at('hand')];
    hand.position = hand.parent!.toLocal(at);
    const [x, y] = [hand.x - arm.x, hand.y - arm.y];
    arm.angle = (Math.atan2(y, x) * 180) / Math.PI;
    hand.angle = arm.angle - 90;
    arm.scaleX = (Math.hypot(x, y) + 20) / arm.width;
    this.isReached = isAt(at, this.at('checkArea'));
  }
}
