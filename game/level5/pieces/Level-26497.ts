/*
 * Binds the shared pieces behaviour to this scene's type, overriding nothing.
 */
import type scene from './Level-26497.scene.ts';
import { PiecesLevelBase } from './PiecesLevelBase.ts';

export default class Level26497 extends PiecesLevelBase<typeof scene> {}
