import type scene from './Level-28761.scene.ts';
import { UnderGlassLevelBase } from './UnderGlassLevelBase.ts';

export default class Level28761 extends UnderGlassLevelBase<typeof scene> {}
