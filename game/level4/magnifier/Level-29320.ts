import type scene from './Level-29320.scene.ts';
import { UnderGlassLevelBase } from './UnderGlassLevelBase.ts';

export default class Level29320 extends UnderGlassLevelBase<typeof scene> {}
