import type scene from './Level-28830.scene.ts';
import { UnderGlassLevelBase } from './UnderGlassLevelBase.ts';

export default class Level28830 extends UnderGlassLevelBase<typeof scene> {}
