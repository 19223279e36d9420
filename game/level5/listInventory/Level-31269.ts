import type scene from './Level-31269.scene.ts';
import { ToolJobLevelBase } from './ToolJobLevelBase.ts';

/** The shoes first, and then what was in them. */
export default class Level31269 extends ToolJobLevelBase<typeof scene> {}
