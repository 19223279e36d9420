import type { Node } from '../../../engine/node.ts';
import { tween } from '../../../engine/tween.ts';
import type { NodeName } from '../../common/scene.ts';
import type { Handling } from '../../stagecraft/uses.ts';
import type scene from './Level-29570.scene.ts';
import { PiecesLevelBase } from './PiecesLevelBase.ts';

const CLOWN = 19;
const TEACHER = 20;
const STUCK = `piece${CLOWN}`;
const FOLDED = 0.36;
const SEEN_SECONDS = 0.4;

/** Somebody's piece sticks to the teacher's: whoever takes it takes her along, and it always jumps back. */
export default class Level29570 extends PiecesLevelBase<typeof scene> {
  protected override boxOf(node: Node): Handling<NodeName<typeof scene>> {
    const box = super.boxOf(node);
    if (node.name !== STUCK) return box;
    if (this.completed.has(CLOWN)) return { uses: [], follows: () => ({ x: 0, y: 0 }) };
    return {
      id: CLOWN,
      onto: `slot${CLOWN}`,
      within: this.nearFor(node),
      stays: true,
      does: () => this.back(node),
      lifted: () => this.hide(`slot${TEACHER}`),
      putBack: () => this.show(`slot${TEACHER}`),
    };
  }
  protected override sticks({ name }: Node) {
    return name === STUCK;
  }

  /** Its upper edge comes off and bends down, and she looks out over it. */
  protected override async ending() {
    this.show(`slot${TEACHER}`);
    const { y, height, scaleY } = this.at(STUCK);
    await tween(this.at(STUCK))
      .to(0.6, { y: y - (height * (1 - FOLDED)) / 2, scaleY: scaleY * FOLDED }, 'quadIn')
      .start()
      .done();
    await super.ending();
  }

  protected override takeStep(id: number) {
    if (id === TEACHER) this.after(SEEN_SECONDS, () => this.show(STUCK)); // first she is seen herself
    return super.takeStep(id);
  }
}
