import type scene from './Level-28924.scene.ts';
import { UnderGlassLevelBase } from './UnderGlassLevelBase.ts';

export default class Level28924 extends UnderGlassLevelBase<typeof scene> {}
