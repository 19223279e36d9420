import { tween } from '../../../engine/tween.ts';
import type scene from './Level-29069.scene.ts';
import { given, PartInfoLevelBase } from './PartInfoLevelBase.ts';

/** Nine things hold him. The knife is for the emperor's hair, and for nobody's sleeves. */
export default class Level29069 extends PartInfoLevelBase<typeof scene> {
  protected override readonly goes = {
    lose: [['mainSk', { y: -420 }, 0.6]],
    win: [['nanSk', { x: -640 }, 2.5]],
  } as const;

  protected override readonly boxes = {
    cobwebBox: given(1),
    tapeBox: given(2),
    liquorBox: given(3),
    mouseBox: given(4),
    foodBox: given(5),
    hairBox: given(6),
    broomBox: given(7),
    birdBox: given(8),
    laxativeBox: given(9),
    knifeBox: {
      uses: [{ onto: 'headNode', makes: ['hairBox'], does: () => this.#cut() }, given(10)],
    },
    windowBox: { doubleTap: 'window', brings: ['window2', 'birdBox'] },
    medicineBox: { doubleTap: 'medicine', brings: ['medicineOpen', 'knifeBox'] },
    holeNode: { hold: 1, brings: ['mouseBox'] },
  } as const;

  /** On the floor he is as tall as the others. */
  #grow() {
    return tween(this.at('mainSk')).to(0.6, { scaleX: 0.84, scaleY: 0.84 }).start().done();
  }
  protected override async loseAnim(trap: number) {
    this.#grow();
    await super.loseAnim(trap);
  }
  protected override async winAnim() {
    await this.speak('win');
    this.playAnimation('mainSk', 'at_win2');
    this.glide('mainSk', { y: -420 }, 0.6);
    await this.#grow();
    await this.speak('win2', 'win3');
    this.suc();
  }

  /** He keeps what he has until he has spoken of it. */
  protected override calmDown(): void {}

  /** Without hair the crown has no hold. */
  async #cut() {
    this.change('nanSk', { shows: ['tuft'], hides: ['hair', 'hat'] });
    this.show('crown');
    this.playAnimation('nanSk', 'shorn');
    await this.wait(0.8);
    this.playAnimation('nanSk', 'animation');
  }
}
