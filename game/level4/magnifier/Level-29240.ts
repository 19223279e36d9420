/*
 * Ties the shared level base to this scene's type, with no behaviour added.
 */
import type scene from './Level-29240.scene.ts';
import { UnderGlassLevelBase } from './UnderGlassLevelBase.ts';

export default class Level29240 extends UnderGlassLevelBase<typeof scene> {}
