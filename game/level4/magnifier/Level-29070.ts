import type scene from './Level-29070.scene.ts';
import { UnderGlassLevelBase } from './UnderGlassLevelBase.ts';

export default class Level29070 extends UnderGlassLevelBase<typeof scene> {}
