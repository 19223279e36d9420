import type scene from './Level-30884.scene.ts';
import { PropBoxLevelBase } from './PropBoxLevelBase.ts';

/** An egg, a small dragon, a larger one, and somebody who calls them father. */
export default class Level30884 extends PropBoxLevelBase<typeof scene> {}
