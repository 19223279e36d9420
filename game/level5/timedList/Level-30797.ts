/*
 * Binds the loose-pieces base class to this level's scene type, nothing more.
 */
import type scene from './Level-30797.scene.ts';
import { LoosePiecesLevelBase } from './LoosePiecesLevelBase.ts';

export default class Level30797 extends LoosePiecesLevelBase<typeof scene> {}
