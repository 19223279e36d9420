import type { Node } from '../../../engine/node.ts';
import type { NodeName } from '../../common/scene.ts';
import { LongShelf } from '../../stagecraft/LongShelf.ts';
import { type Handling, usesOf } from '../../stagecraft/uses.ts';
import type scene from './Level-31771.scene.ts';
import { StepGateListLevelBase } from './StepGateListLevelBase.ts';

/** The spoon has moved so far when it has stirred. */
const STROKE = 50;

/** Eighteen yuan are saved, whatever it costs. */
export default class Level31771 extends StepGateListLevelBase<typeof scene> {
  /** Whoever stirs goes round, or to and fro. */
  protected override boxOf(thing: Node): Handling<NodeName<typeof scene>> {
    const box = super.boxOf(thing);
    if (thing.name !== 'stirrer') return box;
    return { ...box, uses: usesOf(box).flatMap(use => [use, { ...use, swipe: 'any' as const, past: STROKE }]) };
  }

  /** Things on the shelf may be tried anywhere. */
  protected override isMistake(thing: Node) {
    return !thing.closest(LongShelf);
  }
}
