import type scene from './Level-29347.scene.ts';
import { UnderGlassLevelBase } from './UnderGlassLevelBase.ts';

export default class Level29347 extends UnderGlassLevelBase<typeof scene> {}
