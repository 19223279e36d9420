import type scene from './Level-28690.scene.ts';
import { UnderGlassLevelBase } from './UnderGlassLevelBase.ts';

export default class Level28690 extends UnderGlassLevelBase<typeof scene> {}
