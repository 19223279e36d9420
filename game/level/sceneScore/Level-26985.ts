/*
 * Acts out the training cards and both endings of the make-over. After a card is chosen, atWork
 * looks at the last choice and plays a short exercise for two of them. The win alternates speech
 * with #kick, which throws out one guest at a time, and ends by calling suc itself. The loss runs
 * the inherited ending first and then sends her flying instead.
 */
import type { Node } from '../../../engine/node.ts';
import type scene from './Level-26985.scene.ts';
import { MakeOverLevelBase } from './MakeOverLevelBase.ts';

const TRAINING_SECONDS = 1.5;

export default class Level26985 extends MakeOverLevelBase<typeof scene> {
  protected override readonly onlyHeld = ['kaoziji', 'qingshang', 'tianchong'];

  /** She skips, and lifts the dumbbell. */
  protected override async atWork(tool: Node) {
    const card = this.myChoose.at(-1);
    // Other cards have no exercise, and an empty list gives undefined, which leaves here too.
    if (card !== 'tiaosheng' && card !== 'c_yaling') return;
    // The exercise brings its own rope or dumbbell, so the tool itself would be seen twice.
    tool.opacity = 0;
    this.setShown('sheng', card === 'tiaosheng');
    this.playAnimation('nv', card);
    await this.wait(TRAINING_SECONDS);
    this.hide('sheng');
    // Ends the exercise act, which would otherwise keep her jumping or lifting.
    this.playAnimation('nv', 'daiji');
  }

  /** Both are kicked out, and fly well. */
  protected override async winAnim() {
    await this.speak('win', 'win2');
    // He stands at 95, so she stops 125 to his left. The other guest stands at 285 and gets 135.
    await this.#kick('nan', -30);
    await this.speak('win3');
    await this.#kick('nv2', 150);
    this.playAnimation('nv', 'lai');
    await this.speak('win4');
    this.suc();
  }
  /** She flies as well, and he stays with the other one. */
  protected override async loseAnim() {
    await super.loseAnim();
    // The view is 740 wide around x 0, so -800 is well past its left edge.
    await this.glide('nv', { x: -800, y: 500 }, 0.6);
    this.playAnimation('nan', 'animation');
  }
  async #kick(guest: 'nan' | 'nv2', x: number) {
    await this.glide('nv', { x }, 0.3);
    // Not awaited yet: the blow has to land 0.3 seconds into the kick, while it is still playing.
    const kick = this.playAnimation('nv', 'ti', false);
    await this.wait(0.3);
    this.playRemoteSound('audio/common/hit');
    this.playAnimation(guest, 'feizou');
    // The flight isn't awaited either, so it overlaps the rest of the kick.
    this.glide(guest, { x: 800, y: 500 }, 0.6);
    await kick;
  }
}
