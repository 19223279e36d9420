import type scene from './Level-29907.scene.ts';
import { ToolJobLevelBase } from './ToolJobLevelBase.ts';

/** Washed first, fried after, and both for nothing. */
export default class Level29907 extends ToolJobLevelBase<typeof scene> {}
