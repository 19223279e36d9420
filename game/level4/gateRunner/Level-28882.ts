import { GateRunnerLevelBase } from './GateRunnerLevelBase.ts';
import type { Taken } from './run.ts';

const LOST: { readonly [taken in Taken]?: string } = { 1: 'lost_left', 2: 'lost_right' };

/** A girl mustn't blink. How it goes wrong depends on what she took at the last wall. */
export default class Level28882 extends GateRunnerLevelBase {
  _lastIconPos: Taken | -1 = -1;

  protected override touchWall(taken: Taken): Promise<void> {
    if (this.isLast) this._lastIconPos = taken;
    return super.touchWall(taken);
  }
  protected override async loseAnim(): Promise<void> {
    await this.wait(1);
    await this.close('lostMap');
    await this.tell(LOST[this._lastIconPos as Taken] ?? 'lost');
    await this.wait(0.5);
  }
}
