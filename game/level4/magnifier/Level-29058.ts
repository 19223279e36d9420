import type scene from './Level-29058.scene.ts';
import { UnderGlassLevelBase } from './UnderGlassLevelBase.ts';

export default class Level29058 extends UnderGlassLevelBase<typeof scene> {}
