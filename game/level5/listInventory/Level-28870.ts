import type scene from './Level-28870.scene.ts';
import { ToolJobLevelBase } from './ToolJobLevelBase.ts';

/** Nine seats, and the ninth was his. */
export default class Level28870 extends ToolJobLevelBase<typeof scene> {}
