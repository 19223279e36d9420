import type { Node } from '../../../engine/node.ts';
import type { NodeName } from '../../common/scene.ts';
import { type Box, usesOf } from '../../stagecraft/uses.ts';
import type scene from './Level-29241.scene.ts';
import { RopeRescueLevelBase } from './RopeRescueLevelBase.ts';

export default class Level29241 extends RopeRescueLevelBase<typeof scene> {
  /** Two taps on the quilt are two taps on the bed beneath it. */
  protected override boxOf(node: Node): Box<NodeName<typeof scene>> {
    const box = super.boxOf(node);
    if (node.name !== 'ropei6') return box;
    const bed = usesOf(super.boxOf(this.at('chuang'))).map(use => ({
      ...use,
      stays: true as const,
      does: () => {
        this.hide('chuang');
        return use.does?.();
      },
    }));
    return { ...box, uses: [...usesOf(box), ...bed] };
  }
}
