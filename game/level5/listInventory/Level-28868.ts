import type scene from './Level-28868.scene.ts';
import { ToolJobLevelBase } from './ToolJobLevelBase.ts';

/** The worm moves out once its flat is cold and bright. */
export default class Level28868 extends ToolJobLevelBase<typeof scene> {}
