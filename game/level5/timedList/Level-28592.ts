/*
 * Ties the asking level to its scene's type; behaviour is all inherited.
 */
import { AskingLevelBase } from './AskingLevelBase.ts';
import type scene from './Level-28592.scene.ts';

export default class Level28592 extends AskingLevelBase<typeof scene> {}
