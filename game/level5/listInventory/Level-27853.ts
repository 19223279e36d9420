import type scene from './Level-27853.scene.ts';
import { ToolJobLevelBase } from './ToolJobLevelBase.ts';

/** The more is cut off him, the better he speaks. */
export default class Level27853 extends ToolJobLevelBase<typeof scene> {}
