import { inTurn, wordsFrom } from '../../stagecraft/tipWords.ts';
import type { TipId } from '../../stagecraft/ZcTipHelper.ts';
import type { WayTo } from '../../stagecraft/ZovivLevelBase.ts';
import type scene from './Level-27406.scene.ts';
import { type Side, TwoSidesLevelBase } from './TwoSidesLevelBase.ts';

const ALL = 120;
const POINTS = 10;
/** It comes when the mother shuts the door on the one who learns too much. */
const BLOCKS = 6;

/**
 * Things that have to be learnt are for one child, those that can be learnt from
 * are for the other. With each right thing cleverness changes sides.
 */
export default class Level27406 extends TwoSidesLevelBase<typeof scene> {
  protected override readonly boxes = { doorBox: { swipe: 'left' as const, does: () => {} } };
  right = 0;

  protected override comes(id: number) {
    if (id !== BLOCKS) return;
    this.show('doorBox');
    this.tell('shut');
  }
  protected override accepts(id: number, side: Side) {
    return id !== BLOCKS || side === 1 || !this.at('doorBox').active;
  }

  /** The thing that waits now is for the child behind the door. */
  get #isShut(): boolean {
    return this.at('doorBox').active && this.order[this.curStep - 1]?.id === BLOCKS;
  }
  protected override wayTo(step: TipId): WayTo | undefined {
    return this.#isShut ? this.wayWith('doorBox') : super.wayTo(step);
  }
  override func_getTips(): string {
    const text = super.func_getTips();
    return this.#isShut && !this.tipHelper?.isFailTips ? wordsFrom(inTurn('左滑开门', text)) : text;
  }

  protected override scoreAnim(id: number) {
    if (id === BLOCKS) this.hide('doorBox');
    if (this.suits(id)) this.right += POINTS;
    this.setText('fen1', `${ALL - this.right}分`);
    this.setText('fen2', `${this.right}分`);
  }
}
