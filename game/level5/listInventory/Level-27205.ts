import type scene from './Level-27205.scene.ts';
import { ToolJobLevelBase } from './ToolJobLevelBase.ts';

/** First all that comes off, then all that goes on. */
export default class Level27205 extends ToolJobLevelBase<typeof scene> {}
