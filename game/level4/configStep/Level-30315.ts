/*
 * Runs the song level on the shared word-grid base, adding only its scene's type.
 */
import type scene from './Level-30315.scene.ts';
import { WordGridLevelBase } from './WordGridLevelBase.ts';

export default class Level30315 extends WordGridLevelBase<typeof scene> {}
