import type scene from './Level-29032.scene.ts';
import { ToolJobLevelBase } from './ToolJobLevelBase.ts';

/** One thing opens the way to the next. */
export default class Level29032 extends ToolJobLevelBase<typeof scene> {}
