import type scene from './Level-28652.scene.ts';
import { UnderGlassLevelBase } from './UnderGlassLevelBase.ts';

export default class Level28652 extends UnderGlassLevelBase<typeof scene> {}
