import type scene from './Level-31310.scene.ts';
import { ToolJobLevelBase } from './ToolJobLevelBase.ts';

/** Taken apart by hand, washed piece by piece, and put together by the first snow. */
export default class Level31310 extends ToolJobLevelBase<typeof scene> {}
