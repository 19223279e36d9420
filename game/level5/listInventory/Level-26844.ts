import type scene from './Level-26844.scene.ts';
import { ToolJobLevelBase } from './ToolJobLevelBase.ts';

/** Whatever a village has to fell trees with. */
export default class Level26844 extends ToolJobLevelBase<typeof scene> {}
