import type { Node } from '../../../engine/node.ts';
import { tween } from '../../../engine/tween.ts';
import { GateRunnerLevelBase } from './GateRunnerLevelBase.ts';
import type { Taken } from './run.ts';

/** The first wall, and what is wrong there. */
const [FIRST, BAG] = [2, 'plastic bag'];
const OFF = 500;

/** He brings home what fits into his bag. The fine box leaves no hand free. */
export default class Level28487 extends GateRunnerLevelBase {
  /** Between the two things of the last wall something shines. */
  protected override fillWall(...things: Parameters<GateRunnerLevelBase['fillWall']>): void {
    super.fillWall(...things);
    for (const name of ['clickWall', 'glimmer']) this.named(name).x = 0;
  }
  /** The ticket is out, but he still has to take it. */
  protected override async openWall(middle: Node): Promise<void> {
    for (const name of [middle.name, 'glimmer']) this.named(name).active = false;
    this._sureFire = true;
    this.item(0).active = true;
    for (const thing of [this.item(1), this.item(2)]) {
      thing.stopTweens();
      tween(thing)
        .to(0.5, { x: thing.x + Math.sign(thing.x) * OFF })
        .start();
    }
  }
  protected override taken(): Taken {
    if (!this._sureFire) return super.taken();
    return Math.abs(this.named('role').x) <= this.reach ? 0 : 3;
  }

  protected override wear(taken: Taken): void {
    if (this.curStep === FIRST && taken === 2) this.dropped.add(BAG);
    if (this.curStep === FIRST || this.dropped.has(BAG) || taken === 0) super.wear(taken);
  }
}
