import type scene from './Level-26975.scene.ts';
import { ToolJobLevelBase } from './ToolJobLevelBase.ts';

/** The village's television hangs on one ear. */
export default class Level26975 extends ToolJobLevelBase<typeof scene> {}
