import type scene from './Level-29794.scene.ts';
import { PropBoxLevelBase } from './PropBoxLevelBase.ts';

/** Whatever isn't a thousand years old is taken out, in any order. */
export default class Level29794 extends PropBoxLevelBase<typeof scene> {}
