import type scene from './Level-28923.scene.ts';
import { ToolJobLevelBase } from './ToolJobLevelBase.ts';

export default class Level28923 extends ToolJobLevelBase<typeof scene> {
  /** Once there is a filling, nobody is told how to make it. */
  override func_getTips(): string {
    const text = super.func_getTips();
    return this.at('filling').live ? text.replace('拖动大葱到肉末，', '') : text;
  }
}
