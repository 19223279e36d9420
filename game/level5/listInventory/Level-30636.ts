import type scene from './Level-30636.scene.ts';
import { ToolJobLevelBase } from './ToolJobLevelBase.ts';

/** Eleven souls, and what each of them can't resist. */
export default class Level30636 extends ToolJobLevelBase<typeof scene> {}
