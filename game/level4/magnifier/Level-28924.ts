/*
 * Ties the inherited level behaviour to the type of one scene; the type-only import is erased, so
 * nothing here loads that scene at run time.
 */
import { FinalVerdictLevelBase } from './FinalVerdictLevelBase.ts';
import type scene from './Level-28924.scene.ts';

export default class Level28924 extends FinalVerdictLevelBase<typeof scene> {}
