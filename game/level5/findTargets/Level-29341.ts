import type { NodeName } from '../../common/scene.ts';
import { FindTargetsLevelBase } from './FindTargetsLevelBase.ts';
import type scene from './Level-29341.scene.ts';

const RUN_SECONDS = 0.4;
/** So far beside and below what comes out the dog digs, and on the other side of what lies at the edge. */
const [BESIDE, BELOW, EDGE] = [70, 60, -200];

/** The dog runs to whatever is dug up. In the end the man goes to her. */
export default class Level29341 extends FindTargetsLevelBase<typeof scene> {
  protected override found(name: NodeName<typeof scene>) {
    const { x, y } = this.at(name);
    if (name !== 'herself') this.glide('dogSk', { x: x < EDGE ? x + BESIDE : x - BESIDE, y: y - BELOW }, RUN_SECONDS);
    return super.found(name);
  }

  protected override winAnim(): Promise<void> {
    this.glide('heSk', { x: 165 }, RUN_SECONDS);
    this.glide('dogSk', { x: 20, y: -450 }, RUN_SECONDS);
    return super.winAnim();
  }
}
