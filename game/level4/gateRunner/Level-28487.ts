import type { Taken } from './GateRunnerLevelBase.ts';
import { RunLevelBase } from './RunLevelBase.ts';

/** The first wall, and what is wrong there. */
const [FIRST, BAG] = [2, 'plastic bag'];

/** He brings home what fits into his bag. The fine box leaves no hand free. */
export default class Level28487 extends RunLevelBase {
  /** The ticket is out, but he still has to take it. */
  protected override taken(): Taken {
    if (!this._sureFire) return super.taken();
    return Math.abs(this.named('role').x) <= this.reach ? 0 : 3;
  }

  protected override wear(taken: Taken): void {
    if (this.curStep === FIRST && taken === 2) this.dropped.add(BAG);
    if (this.curStep === FIRST || this.dropped.has(BAG) || taken === 0) super.wear(taken);
  }
}
