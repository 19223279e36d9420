import type scene from './Level-30145.scene.ts';
import { LoosePiecesLevelBase } from './LoosePiecesLevelBase.ts';

export default class Level30145 extends LoosePiecesLevelBase<typeof scene> {}
