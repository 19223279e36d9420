/*
 * Ties the shared loose pieces level to this scene's type, without rules of its own.
 */
import type scene from './Level-22757.scene.ts';
import { LoosePiecesLevelBase } from './LoosePiecesLevelBase.ts';

export default class Level22757 extends LoosePiecesLevelBase<typeof scene> {}
