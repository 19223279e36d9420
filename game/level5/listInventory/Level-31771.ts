import type { Node } from '../../../engine/node.ts';
import type scene from './Level-31771.scene.ts';
import { ToolJobLevelBase } from './ToolJobLevelBase.ts';

/** Eighteen yuan are saved, whatever it costs. */
export default class Level31771 extends ToolJobLevelBase<typeof scene> {
  /** What lies on the shelves may be tried anywhere. */
  protected override isMistake(thing: Node) {
    return !thing.parent!.name.startsWith('shelf');
  }
}
