import type { Point } from '../../../engine/geometry.ts';
import type { Node } from '../../../engine/node.ts';
import type { Handling } from '../../stagecraft/uses.ts';
import type scene from './Level-30399.scene.ts';
import { PropBoxLevelBase } from './PropBoxLevelBase.ts';

const PIECES = 12;
/** Step 21 puts piece 1 where it belongs. */
const FIRST = 20;
const NEAR = 80;

/** The teacher's red star is good in two places. */
const STAR = FIRST + PIECES + 1;

/** Twelve pieces are found, and then fitted together with a star. Whatever doesn't fit there costs one of eight tries. */
export default class Level30399 extends PropBoxLevelBase<typeof scene> {
  protected override readonly boxes = {
    broom: { onto: 'sofa', brings: ['clickBox_2'] },
    scissors: { onto: 'kuilei', makes: ['clickBox_10'], does: () => this.#cutDown() },
    carpet: { swipe: 'right', brings: ['clickBox_3'] },
  } as const;
  async #cutDown() {
    this.show('jiandao');
    await this.wait(1);
    this.hide('kuilei', 'strings', 'jiandao');
    this.playAnimation('kuileiSk', 'animation2', false).then(() => this.playAnimation('kuileiSk', 'animation3'));
  }

  protected override boxOf(node: Node): Handling<never> {
    const [, piece] = /^piece_(\d+)$/.exec(node.name) ?? [];
    if (node.name === 'star') {
      const use = { id: STAR, within: NEAR } as const;
      return {
        uses: [
          { ...use, onto: 'place_star' as never, does: () => this.show('fixed_star') },
          { ...use, onto: 'place_star2' as never, does: () => this.show('fixed_star2') },
        ],
      };
    }
    if (!piece) return super.boxOf(node) as Handling<never>;
    return { id: FIRST + Number(piece), onto: `place_${piece}` as never, within: NEAR };
  }

  protected override async react(id: number) {
    if (id <= FIRST) return super.react(id);
    if (id === STAR) return this.sayStep(id);
    this.show(`fixed_${id - FIRST}` as 'fixed_1');
    const isOnlyStarLeft = this.curStep === PIECES + PIECES && !this.isCompletedById(STAR);
    if (isOnlyStarLeft) await this.tell('star');
  }

  override refuse(thing: Node | undefined, at: Point): void {
    super.refuse(thing, at);
    if (this.at('board').active && thing?.child('move')) this.miss();
  }

  /** Each half has its own count. */
  protected override showProgress() {
    const isLooking = this.at('room').active;
    const [done, all] = isLooking ? [this.curStep, PIECES] : [this.curStep - PIECES, PIECES + 1];
    this.setText('progressText', `(${done}/${all})`);
  }

  protected override checkIsWin() {
    if (this.curStep === PIECES && this.at('room').active) this.#spreadOut();
    else super.checkIsWin();
  }

  async #spreadOut() {
    await this.showTransition(() => {
      this.hide('room');
      this.show('board');
      this.showProgress();
    });
    await this.tell('board');
    this.state = 'waitTouch';
  }

  protected override winAnim() {
    this.show('name');
    return super.winAnim();
  }
}
