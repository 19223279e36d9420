import type { Point } from '../../../engine/geometry.ts';
import type { Node } from '../../../engine/node.ts';
import type { NodeName } from '../../common/scene.ts';
import type { TipId } from '../../level3/ZcTipHelper.ts';
import type { Box, Use } from '../../stagecraft/BoxLevel.ts';
import type scene from './Level-31190.scene.ts';
import { RegisterEventLevelBase } from './RegisterEventLevelBase.ts';

type Name = NodeName<typeof scene>;
const ITEM = /^item(\d+)$/;

/** Fourteen things, in the order in which the video calls for them. */
export default class Level31190 extends RegisterEventLevelBase<typeof scene> {
  get #next() {
    return this.completed.size + 1;
  }

  protected override boxOf(node: Node): Box<Name> {
    const id = Number(ITEM.exec(node.name)?.[1]);
    return id ? { id, onto: 'face' } : super.boxOf(node);
  }
  protected override allows(use: Use<Name>) {
    return super.allows(use) && use.id === this.#next;
  }
  protected override comesFirst(step: TipId): readonly TipId[] {
    return Number(step) > this.#next ? [this.#next] : [];
  }

  /** What is not called for yet goes back, and costs a heart. */
  protected override tellEarly(_step: TipId, at: Point) {
    this.moveHead('aside:no', at);
    this.saveDeed();
    this.missed(this.nextOf('wrong'), this.#next);
  }
}
