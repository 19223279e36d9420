import type { Node } from '../../../engine/node.ts';
import type { WayTo } from '../../stagecraft/ZovivLevelBase.ts';
import { GateRunnerLevelBase } from './GateRunnerLevelBase.ts';

/** Whom to hug first is no question for a father with a first-aid box. */
export default class Level28684 extends GateRunnerLevelBase {
  /** He has to be held where he should be: let go, he is back in the middle. */
  protected override steer(handle: Node): void {
    super.steer(handle);
    for (const end of ['touchEnd', 'touchCancel']) handle.on(end, () => this.#slipBack(), this);
  }
  protected override wayUnder(i: 1 | 2): WayTo {
    return { thing: this.named('moveRole'), gesture: 'hold', onto: this.item(i) };
  }
  /** The first time he says so. */
  #slipBack(): void {
    const wasAside = Math.abs(this.named('role').x) > this.reach;
    this.stand(0);
    if (!wasAside || !this.named('wall').active || this.remarked.has('slips')) return;
    this.remarked.add('slips');
    this.tell('slips');
  }

  /** Mother first, and the baby takes it personally. */
  protected override async loseAnim(): Promise<void> {
    const isOffended = this.named('after_6_1').active;
    await this.wait(0.5);
    await this.close('lostMap');
    if (isOffended) await this.wait(1.5);
    else await this.tell('lost', 'lost_2');
  }
}
