import type { Node } from '../../../engine/node.ts';
import { Skeleton } from '../../../engine/skeleton.ts';
import type { Visits } from '../../stagecraft/deeds.ts';
import type scene from './Level-28618.scene.ts';
import { ReplyDuelLevel } from './ReplyDuelLevel.ts';

const APART = 92;

/** Whoever is praised before the mirror takes her place in a row on the catwalk. */
export default class Level28618 extends ReplyDuelLevel<typeof scene> {
  protected override get visits(): Visits {
    const [x, y, size] = super.visits.to!;
    return { to: [x + APART * this.gone.size, y, size] };
  }
  protected override hasLeft(visitor: Node): void {
    visitor.get(Skeleton)!.play('stays');
  }
}
