import type scene from './Level-29111.scene.ts';
import { ToolJobLevelBase } from './ToolJobLevelBase.ts';

/** Twenty-two layers, and no way back. */
export default class Level29111 extends ToolJobLevelBase<typeof scene> {}
