import type scene from './Level-28044.scene.ts';
import { MakeOverLevelBase } from './MakeOverLevelBase.ts';

/** Nobody is made over here but a whole yard, which fills with what the grandson is said to want. */
export default class Level28044 extends MakeOverLevelBase<typeof scene> {}
