import type scene from './Level-28202.scene.ts';
import { ToolJobLevelBase } from './ToolJobLevelBase.ts';

/** Two tables, and each of the twenty has one taker. */
export default class Level28202 extends ToolJobLevelBase<typeof scene> {}
