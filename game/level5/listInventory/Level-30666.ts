import type scene from './Level-30666.scene.ts';
import { ToolJobLevelBase } from './ToolJobLevelBase.ts';

/** As on a wall: everything twice, and dry in between. */
export default class Level30666 extends ToolJobLevelBase<typeof scene> {}
