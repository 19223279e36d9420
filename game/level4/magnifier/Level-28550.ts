import type scene from './Level-28550.scene.ts';
import { UnderGlassLevelBase } from './UnderGlassLevelBase.ts';

export default class Level28550 extends UnderGlassLevelBase<typeof scene> {}
