import type scene from './Level-29044.scene.ts';
import { PiecesLevelBase } from './PiecesLevelBase.ts';

export default class Level29044 extends PiecesLevelBase<typeof scene> {}
