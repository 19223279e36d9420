/*
 * Binds the shared level base to this level's scene type and adds no behaviour.
 */
import type scene from './Level-29098.scene.ts';
import { UnderGlassLevelBase } from './UnderGlassLevelBase.ts';

export default class Level29098 extends UnderGlassLevelBase<typeof scene> {}
