/*
 * Ties the inherited level behaviour to this scene's type and adds nothing of its own, so the
 * guard's rules are changed in the scene, not here.
 */
import { FinalVerdictLevelBase } from './FinalVerdictLevelBase.ts';
import type scene from './Level-29070.scene.ts';

export default class Level29070 extends FinalVerdictLevelBase<typeof scene> {}
