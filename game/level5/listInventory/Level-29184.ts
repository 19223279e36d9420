import type scene from './Level-29184.scene.ts';
import { ToolJobLevelBase } from './ToolJobLevelBase.ts';

/** Whatever lies below goes on first. */
export default class Level29184 extends ToolJobLevelBase<typeof scene> {}
