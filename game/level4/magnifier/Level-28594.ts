import type scene from './Level-28594.scene.ts';
import { UnderGlassLevelBase } from './UnderGlassLevelBase.ts';

export default class Level28594 extends UnderGlassLevelBase<typeof scene> {}
