/*
 * Ties the inherited level behaviour to this scene's type alone, adding no members, so whatever
 * differs in this level comes from the scene's data.
 */
import { FinalVerdictLevelBase } from './FinalVerdictLevelBase.ts';
import type scene from './Level-29058.scene.ts';

export default class Level29058 extends FinalVerdictLevelBase<typeof scene> {}
