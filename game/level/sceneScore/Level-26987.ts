import type { Node } from '../../../engine/node.ts';
import type { NodeName } from '../../common/scene.ts';
import { type Box, usesOf } from '../../stagecraft/uses.ts';
import { GroupPhotoLevelBase } from './GroupPhotoLevelBase.ts';
import type scene from './Level-26987.scene.ts';

type Name = NodeName<typeof scene>;

export default class Level26987 extends GroupPhotoLevelBase<typeof scene> {
  /** What is swiped off comes off any way; the hand shows the one of the tip. */
  protected override boxOf(node: Node): Box<Name> {
    const box = super.boxOf(node);
    const uses = usesOf(box);
    return uses.some(({ swipe }) => swipe)
      ? { uses: [...uses, ...uses.map(use => ({ ...use, swipe: 'any' as const }))] }
      : box;
  }

  /** Whoever touches her anywhere means her shoes, but hands point at these. */
  protected override doable() {
    return super.doable().filter(({ thing }) => thing.name !== 'p1_whole');
  }

  protected override async pose() {
    for (const who of ['p2', 'p3', 'p4'] as const) this.playAnimation(who, 'poses');
    await this.wait(0.8);
  }
}
