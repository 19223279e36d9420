import type scene from './Level-31771.scene.ts';
import { ToolJobLevelBase } from './ToolJobLevelBase.ts';

/** The same water in every room, and a little darker each time. */
export default class Level31771 extends ToolJobLevelBase<typeof scene> {}
