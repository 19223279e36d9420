import type scene from './Level-29570.scene.ts';
import { PiecesLevelBase } from './PiecesLevelBase.ts';

export default class Level29570 extends PiecesLevelBase<typeof scene> {}
