import type scene from './Level-26931.scene.ts';
import { ToolJobLevelBase } from './ToolJobLevelBase.ts';

/** Nineteen steps, and five of the tools are wanted twice. */
export default class Level26931 extends ToolJobLevelBase<typeof scene> {}
