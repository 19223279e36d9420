import type scene from './Level-28825.scene.ts';
import { ToolJobLevelBase } from './ToolJobLevelBase.ts';

/** Each knows her own, and the last things belong to all. */
export default class Level28825 extends ToolJobLevelBase<typeof scene> {}
