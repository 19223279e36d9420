/*
 * Gives the loose-pieces level the type of the lunch scene, adding nothing.
 */
import type scene from './Level-24833.scene.ts';
import { LoosePiecesLevelBase } from './LoosePiecesLevelBase.ts';

export default class Level24833 extends LoosePiecesLevelBase<typeof scene> {}
