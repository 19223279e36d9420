import type scene from './Level-29623.scene.ts';
import { ToolJobLevelBase } from './ToolJobLevelBase.ts';

/** The stone is hungry, too. */
export default class Level29623 extends ToolJobLevelBase<typeof scene> {}
