import { tween } from '../../../engine/tween.ts';
import type scene from './Level-27654.scene.ts';
import { RegisterEventLevelBase } from './RegisterEventLevelBase.ts';

/** Ten papers make the room new. One of them hatches a bird, and that is who she is looking for. */
export default class Level27654 extends RegisterEventLevelBase<typeof scene> {
  protected override readonly boxes = {
    gold: this.spots({
      1: 'area_1',
      2: 'area_2',
      3: 'area_3',
      4: 'area_4',
      5: 'area_5',
      6: 'area_6',
      7: 'area_7',
      8: 'area_8',
      9: 'area_9',
      10: 'area_10',
    }),
    birdBox: { id: 11, onto: 'windowNode', does: () => this.#fly() },
    doorNode: {
      uses: [
        { id: 20, tap: 30, brings: ['door_open', 'gong'] },
        { id: 21, tap: 30, does: () => this.#fallBack() },
        { id: 22, tap: 30, does: () => this.#fallBack() },
      ],
    },
  } as const;

  protected override async opening() {
    await this.speak('12', '13');
    this.hide('nan1');
    await this.playAnimation('kaichang_csm', 'animation2', false);
    await this.speak('14');
    await this.#followHim();
    await this.changeScene(() => this.hide('scene1'));
    await this.speak('19', '15', '16');
  }

  /** The portal opens once more, where she stands. */
  async #followHim() {
    this.at('kaichang_csm').x = this.at('kaichang_nv').x;
    await this.playAnimation('kaichang_csm', 'opens', false);
    this.playAnimation('kaichang_csm', 'animation');
    await this.playFadeOutAnim('kaichang_nv', 0.6);
    await this.playAnimation('kaichang_csm', 'animation2', false);
  }

  /** Nobody looks at the clock before something is new. */
  protected override get isTimed() {
    return this.completed.size > 0 && super.isTimed;
  }

  protected override async takeStep(id: number) {
    if (id === 8) this.show('birdBox');
    await super.takeStep(id);
  }

  /** Out of the window and away, and in again as himself. */
  async #fly() {
    this.show('flyBird');
    await tween(this.at('flyBird')).by(1.5, { x: 20, y: 55, scale: -0.7 }).to(0.5, { opacity: 0 }).start().done();
    await this.playFadeInAnim('brother', 0.5);
  }

  /** Opening too early leads back to where she began, without him. */
  async #fallBack() {
    await this.changeScene(() => this.show('scene1', 'kaichang_nv'));
    await this.speak('18');
  }

  protected override async winAnim() {
    await this.changeScene(() => {
      this.hide('fei', 'brother', 'gong');
      this.show('winNode');
    });
    await this.speak('17', '17_2', '17_3');
    this.suc();
  }
}
