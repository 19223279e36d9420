/*
 * Binds the word-grid base to this level's scene types and adds no behaviour.
 */
import type scene from './Level-29441.scene.ts';
import { WordGridLevelBase } from './WordGridLevelBase.ts';

export default class Level29441 extends WordGridLevelBase<typeof scene> {}
