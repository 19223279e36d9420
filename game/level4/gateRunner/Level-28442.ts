import type { Node } from '../../../engine/node.ts';
import { tween } from '../../../engine/tween.ts';
import { GateRunnerLevelBase } from './GateRunnerLevelBase.ts';

const OFF = 500;

/** A doctor saves a patient that has swallowed a sock. Run backwards, it blows both things off the last wall. */
export default class Level28442 extends GateRunnerLevelBase {
  protected override async openWall(handle: Node): Promise<void> {
    for (const name of [handle.name, 'glimmer']) this.named(name).active = false;
    this._sureFire = true;
    const both = [this.item(1), this.item(2)];
    for (const thing of both) thing.stopTweens();
    const fly = (thing: Node) => tween(thing).to(0.3, { x: thing.x < 0 ? -OFF : OFF });
    await Promise.all(both.map(thing => fly(thing).start().done()));
    for (const thing of both) thing.active = false;
  }
}
