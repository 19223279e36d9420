import type scene from './Level-28488.scene.ts';
import { UnderGlassLevelBase } from './UnderGlassLevelBase.ts';

export default class Level28488 extends UnderGlassLevelBase<typeof scene> {}
