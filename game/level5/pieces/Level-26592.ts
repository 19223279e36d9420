import type scene from './Level-26592.scene.ts';
import { PiecesLevelBase } from './PiecesLevelBase.ts';

export default class Level26592 extends PiecesLevelBase<typeof scene> {}
