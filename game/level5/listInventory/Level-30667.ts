import type scene from './Level-30667.scene.ts';
import { ToolJobLevelBase } from './ToolJobLevelBase.ts';

/** Nobody who can see washes this carpet twice. */
export default class Level30667 extends ToolJobLevelBase<typeof scene> {}
