import { HandOutLevelBase } from './HandOutLevelBase.ts';
import type scene from './Level-28881.scene.ts';

/** Fifteen holes, each with the shape of what was in it. */
export default class Level28881 extends HandOutLevelBase<typeof scene> {}
