import type scene from './Level-30640.scene.ts';
import { UnderGlassLevelBase } from './UnderGlassLevelBase.ts';

export default class Level30640 extends UnderGlassLevelBase<typeof scene> {}
