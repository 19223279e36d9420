import type scene from './Level-29602.scene.ts';
import { ToolJobLevelBase } from './ToolJobLevelBase.ts';

/** Dough, then whatever lies on it, then the throw. */
export default class Level29602 extends ToolJobLevelBase<typeof scene> {}
