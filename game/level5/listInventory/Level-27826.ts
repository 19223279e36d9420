import type scene from './Level-27826.scene.ts';
import { ToolJobLevelBase } from './ToolJobLevelBase.ts';

/** What holds the cover comes off first, and is put back last. */
export default class Level27826 extends ToolJobLevelBase<typeof scene> {}
