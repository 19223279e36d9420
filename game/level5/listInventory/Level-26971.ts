import type scene from './Level-26971.scene.ts';
import { ToolJobLevelBase } from './ToolJobLevelBase.ts';

/** Under every layer lies another one, and the last of them holds it down. */
export default class Level26971 extends ToolJobLevelBase<typeof scene> {}
