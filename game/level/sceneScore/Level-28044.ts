import type { Node } from '../../../engine/node.ts';
import type { NodeName } from '../../common/scene.ts';
import { type Handling, usesOf } from '../../stagecraft/uses.ts';
import type scene from './Level-28044.scene.ts';
import { MakeOverLevelBase } from './MakeOverLevelBase.ts';

export default class Level28044 extends MakeOverLevelBase<typeof scene> {
  /** Poison and broom together may also be taken to what they are for. */
  protected override boxOf(node: Node): Handling<NodeName<typeof scene>> {
    const box = super.boxOf(node);
    if (node.name !== 'laoshuyao_saoba') return box;
    const places = ['laoshu', 'laji', 'diannao', 'nv'] as const;
    return { ...box, uses: [...usesOf(box), ...places.map(onto => ({ stays: true, id: 5, onto }) as const)] };
  }
}
