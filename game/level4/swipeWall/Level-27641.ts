import type { Node } from '../../../engine/node.ts';
import type scene from './Level-27641.scene.ts';
import { PairStoryLevel } from './PairStoryLevel.ts';

const RIDE = 8;

/** Two women on their way to the same man. */
export default class Level27641 extends PairStoryLevel<typeof scene> {
  /** The last wall sends both the same way, and only on the right there is a car. */
  protected override async openWall(handle: Node): Promise<void> {
    if (this.curStep !== RIDE) return super.openWall(handle);
    const isRight = handle.name === 'RSlideWall';
    this._roleSeat = 1;
    this.glide('role1', { x: isRight ? 0 : -150 });
    this.glide('role2', { x: isRight ? 150 : 0 });
    await super.openWall(handle);
    this._sureFire = isRight;
  }
}
