import type scene from './Level-26030.scene.ts';
import { ToolJobLevelBase } from './ToolJobLevelBase.ts';

/** Whatever goes under the shell has to be there before it. */
export default class Level26030 extends ToolJobLevelBase<typeof scene> {}
