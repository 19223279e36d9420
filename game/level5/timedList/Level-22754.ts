import type scene from './Level-22754.scene.ts';
import { LoosePiecesLevelBase } from './LoosePiecesLevelBase.ts';

export default class Level22754 extends LoosePiecesLevelBase<typeof scene> {}
