import type scene from './Level-26977.scene.ts';
import { ToolJobLevelBase } from './ToolJobLevelBase.ts';

/** What frightens a cat ends the day. */
export default class Level26977 extends ToolJobLevelBase<typeof scene> {}
