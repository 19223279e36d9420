import type { Node } from '../../../engine/node.ts';
import type { NodeName } from '../../common/scene.ts';
import type { Box } from '../../stagecraft/BoxLevel.ts';
import type scene from './Level-29485.scene.ts';
import { VisitorLevelBase } from './VisitorLevelBase.ts';

/** He tells what he drinks by how his day was. What goes into the emperor's cup is for him as well. */
export default class Level29485 extends VisitorLevelBase<typeof scene> {
  protected override boxOf(thing: Node): Box<NodeName<typeof scene>> {
    const box = super.boxOf(thing);
    return 'onto' in box && box.onto === this.area ? { uses: [box, { ...box, onto: 'area_host' }] } : box;
  }
}
