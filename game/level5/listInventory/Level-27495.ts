import type scene from './Level-27495.scene.ts';
import { ToolJobLevelBase } from './ToolJobLevelBase.ts';

/** Fourteen steps from a bare yard to seven children. */
export default class Level27495 extends ToolJobLevelBase<typeof scene> {}
