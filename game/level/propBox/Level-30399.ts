import type { Node } from '../../../engine/node.ts';
import type { Box } from '../../stagecraft/BoxLevel.ts';
import type scene from './Level-30399.scene.ts';
import { PropBoxLevelBase } from './PropBoxLevelBase.ts';

const PIECES = 12;
/** Step 21 puts piece 1 where it belongs. */
const FIRST = 20;
const NEAR = 80;

/** Twelve pieces are found, and then fitted together. */
export default class Level30399 extends PropBoxLevelBase<typeof scene> {
  protected override readonly boxes = {
    broom: { onto: 'sofa', does: () => this.show('clickBox_2') },
    scissors: { onto: 'pillow', does: () => this.openPillow() },
    carpet: { swipe: 'right', does: () => this.show('clickBox_3') },
  } as const;
  protected openPillow() {
    this.hide('pillow');
    this.show('clickBox_10');
  }

  protected override boxOf(node: Node): Box<never> {
    const [, piece] = /^piece_(\d+)$/.exec(node.name) ?? [];
    if (!piece) return super.boxOf(node) as Box<never>;
    return { id: FIRST + Number(piece), onto: `place_${piece}` as never, within: NEAR };
  }

  protected override async react(id: number) {
    if (id <= FIRST) return super.react(id);
    this.show(`fixed_${id - FIRST}` as 'fixed_1');
  }

  /** Each half has its own count. */
  protected override setProgressNum() {
    const done = this._curStep < PIECES ? this._curStep : this._curStep - PIECES;
    this.setText('progressText', `(${done}/${PIECES})`);
  }

  protected override checkIsWin() {
    if (this._curStep === PIECES && this.at('room').active) this.#spreadOut();
    else super.checkIsWin();
  }

  async #spreadOut() {
    await this.showTransition(() => {
      this.hide('room');
      this.show('board');
    });
    await this.tell('board');
    this.state = 'waitTouch';
  }

  protected override winAnim() {
    this.show('name');
    return super.winAnim();
  }
}
