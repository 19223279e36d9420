import type scene from './Level-29639.scene.ts';
import { ToolJobLevelBase } from './ToolJobLevelBase.ts';

/** Whoever shares a flat must agree about the heating. */
export default class Level29639 extends ToolJobLevelBase<typeof scene> {}
