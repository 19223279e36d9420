import type scene from './Level-29343.scene.ts';
import { UnderGlassLevelBase } from './UnderGlassLevelBase.ts';

export default class Level29343 extends UnderGlassLevelBase<typeof scene> {}
