import type { Node } from '../../../engine/node.ts';
import { isOn } from '../../stagecraft/shapes.ts';
import type scene from './Level-29032.scene.ts';
import { StepGateListLevelBase } from './StepGateListLevelBase.ts';

/** A grandmother has read the same detective stories. */
export default class Level29032 extends StepGateListLevelBase<typeof scene> {
  /** The right place at the wrong time costs no try. */
  protected override isMistake(thing: Node) {
    const isThere = (place: string) => isOn(thing, this.named(place));
    return super.isMistake(thing) && !this.rows.some(row => row.takes?.includes(thing.name) && row.onto?.some(isThere));
  }

  /** He is up there before he looks into the tin. */
  protected override async winAnim() {
    await this.glide('boySk', { x: 0, y: -185 }, 0.6);
    await super.winAnim();
  }
}
