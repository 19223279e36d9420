import type scene from './Level-31553.scene.ts';
import { ToolJobLevelBase } from './ToolJobLevelBase.ts';

/** From last night's supper back to the ice age. */
export default class Level31553 extends ToolJobLevelBase<typeof scene> {}
