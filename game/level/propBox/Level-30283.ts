import type scene from './Level-30283.scene.ts';
import { PropBoxLevelBase } from './PropBoxLevelBase.ts';

/** Twelve things to wear, and then the sea. */
export default class Level30283 extends PropBoxLevelBase<typeof scene> {}
