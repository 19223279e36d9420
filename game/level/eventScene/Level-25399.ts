import { distance, type Point } from '../../../engine/geometry.ts';
import type { Node } from '../../../engine/node.ts';
import type { NodeName } from '../../common/scene.ts';
import type { Handling } from '../../stagecraft/uses.ts';
import type scene from './Level-25399.scene.ts';
import { RegisterEventLevelBase } from './RegisterEventLevelBase.ts';

/** Somebody sits in the grass. */
const HIDDEN = 'before_33';

/** People who are tapped speak: a cat gives up, a monkey says that it is one. */
export default class Level25399 extends RegisterEventLevelBase<typeof scene> {
  protected override readonly talkLocks = false;
  protected override readonly boxes = { caocong: { swipe: 'left', past: 10 } } as const;

  protected override boxOf(thing: Node): Handling<NodeName<typeof scene>> {
    const id = /^before_(\d+)$/.exec(thing.name)?.[1];
    return id
      ? {
          ...{ id: Number(id), tap: 30, ...(thing.name === HIDDEN && { behind: ['caocong'] }) },
          does: () => void (this.speaker = this.named(`after_${id}`)),
        }
      : super.boxOf(thing);
  }

  override refuse(thing: Node | undefined, at: Point): void {
    const away = (monkey: Node) => distance(monkey.worldPosition, at);
    this.speaker = this.at('hou').children.toSorted((one, other) => away(one) - away(other))[0];
    super.refuse(thing, at);
  }

  protected override async winAnim(): Promise<void> {
    this.hide('hou');
    await super.winAnim();
  }
}
