import type scene from './Level-31771.scene.ts';
import { ToolJobLevelBase } from './ToolJobLevelBase.ts';

/** Eighteen yuan are saved, whatever it costs. */
export default class Level31771 extends ToolJobLevelBase<typeof scene> {
  protected override opening() {
    return this.tell('start', 'start2', 'start3');
  }
}
