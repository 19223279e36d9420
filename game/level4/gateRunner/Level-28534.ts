import type { Node } from '../../../engine/node.ts';
import { GateRunnerLevelBase } from './GateRunnerLevelBase.ts';
import type { Taken } from './run.ts';

/** A recruit becomes a beauty. Behind the sad song of the last wall there is a march. */
export default class Level28534 extends GateRunnerLevelBase {
  protected override fillWall(...things: Parameters<GateRunnerLevelBase['fillWall']>): void {
    super.fillWall(...things);
    for (const name of ['clickWall', 'glimmer']) this.named(name).x = this.item(1).x;
  }
  protected override async openWall(cover: Node): Promise<void> {
    this.answered();
    for (const name of [cover.name, 'glimmer', 'item1']) this.named(name).active = false;
    this.item(0).position = this.item(1).position;
    this.item(0).active = true;
  }
  protected override taken(): Taken {
    const taken = super.taken();
    return taken === 1 && this.band.middle ? 0 : taken;
  }
}
