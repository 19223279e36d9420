import type { Node } from '../../../engine/node.ts';
import { LongShelf } from '../../stagecraft/LongShelf.ts';
import type scene from './Level-31771.scene.ts';
import { ToolJobLevelBase } from './ToolJobLevelBase.ts';

/** Eighteen yuan are saved, whatever it costs. */
export default class Level31771 extends ToolJobLevelBase<typeof scene> {
  /** Things on the shelf may be tried anywhere. */
  protected override isMistake(thing: Node) {
    return !thing.closest(LongShelf);
  }
}
