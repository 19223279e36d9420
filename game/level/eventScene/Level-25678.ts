import type { Point } from '../../../engine/geometry.ts';
import type { Node } from '../../../engine/node.ts';
import { isAt } from '../../stagecraft/shapes.ts';
import type scene from './Level-25678.scene.ts';
import { RegisterEventLevelBase } from './RegisterEventLevelBase.ts';

/** There is time once their home is done, and nobody asks for it before. */
const HOME = [10, 11, 12, 13, 14];
const TIME = ['wish_15', 'wish_16'];

export default class Level25678 extends RegisterEventLevelBase<typeof scene> {
  protected override readonly captions = { 3: '十年后' };
  protected override readonly deeds = {
    1: () => this.hide('shenxiang'),
    15: () => this.#study(16),
    16: () => this.#study(15),
  };

  /** The statue stands in her new home, not in the street. */
  protected override changeScene(change: () => void, hold?: number, caption?: string): Promise<void> {
    const withStatue = () => {
      change();
      if (this.chapter === 2) this.show('shenxiang');
    };
    return super.changeScene(withStatue, hold, caption);
  }

  /** Nobody wishes for anything of her new home while they still stand in the street. */
  protected override wishNow(): readonly string[] {
    if (this.chapter === 1) return [];
    const wishes = super.wishNow();
    const isTooEarly = !this.isDone(...HOME) && wishes.some(wish => TIME.includes(wish));
    return isTooEarly ? [] : wishes;
  }

  /** The countdown isn't the time that they want. */
  override refuse(thing: Node | undefined, at: Point): void {
    if (this.chapter === 2 && isAt(at, this.named('lblTime'))) this.remark('clock');
    else super.refuse(thing, at);
  }

  /** Both have time: they sit down together. */
  #study(other: number): void {
    if (!this.completed.has(other)) return;
    this.hide('mama', 'nver');
    this.show('mama_box');
  }
}
