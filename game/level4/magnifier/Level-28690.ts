/*
 * Ties the shared final-verdict level to this scene's types, adding no behaviour.
 */
import { FinalVerdictLevelBase } from './FinalVerdictLevelBase.ts';
import type scene from './Level-28690.scene.ts';

export default class Level28690 extends FinalVerdictLevelBase<typeof scene> {}
