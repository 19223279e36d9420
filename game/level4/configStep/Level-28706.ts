/*
 * Binds the shared pair-test behaviour to this scene's type and adds no members of its own.
 */
import type scene from './Level-28706.scene.ts';
import { PairTestLevelBase } from './PairTestLevelBase.ts';

export default class Level28706 extends PairTestLevelBase<typeof scene> {}
