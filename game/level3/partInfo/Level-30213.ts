/*
 * Maps each prop to the step it completes or to the things it brings out. After progress, one rice
 * ball is hidden for each completed step, whichever steps those were.
 */
import type scene from './Level-30213.scene.ts';
import { given, PartInfoLevelBase, trap } from './PartInfoLevelBase.ts';

/** Each part that helps him eat takes a rice ball away. */
export default class Level30213 extends PartInfoLevelBase<typeof scene> {
  protected override readonly work = { seconds: 2, scale: 1 };
  protected override readonly boxes = {
    chilliBox: given(1),
    chickenWingBox: given(2),
    plumBox: given(3),
    bananaBox: given(4),
    sauceBox: given(5),
    phoneBox: { id: 6, doubleTap: 'any', brings: ['phone2'] },
    airBox: { id: 7, doubleTap: 'any', stays: true, brings: ['airSk1'] },
    coverBox: { id: 8, hold: 1, brings: ['airSk2'] },
    colaBox: trap(9),
    towelBox: { onto: 'picture1', does: () => this.#wipe() },
    drawerBox: { swipe: 'down', brings: ['drawer2', 'sauceBox'] },
    doorBox: { doubleTap: 'any', brings: ['door', 'towelBox'] },
    refrigeratorBox: { doubleTap: 'any', brings: ['refrigerator2', 'plumBox', 'bananaBox'] },
  } as const;

  /**
   * Completes no step. The rubbing is awaited, so the stain goes only when the work is done, and
   * her line comes last.
   */
  async #wipe() {
    await this.workWith('towelBox', 'picture1', 'rub');
    this.hide('picture1');
    await this.speak('dirty');
  }

  protected override showProgress() {
    super.showProgress();
    // Goes by the number of steps done, not by their ids: with only 6 and 7 done, `rice1` and
    // `rice2` are hidden. Starting from 1 makes repeated calls harmless.
    for (let ball = 1; ball <= this.completed.size; ball++) this.setShown(`rice${ball}`, false);
  }
}
