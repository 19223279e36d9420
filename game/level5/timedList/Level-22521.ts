/*
 * Ties the shared loose pieces level to this scene's type and adds nothing.
 */
import type scene from './Level-22521.scene.ts';
import { LoosePiecesLevelBase } from './LoosePiecesLevelBase.ts';

export default class Level22521 extends LoosePiecesLevelBase<typeof scene> {}
