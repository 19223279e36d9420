import type scene from './Level-30488.scene.ts';
import { PropBoxLevelBase } from './PropBoxLevelBase.ts';

/** A dragon made of what a kitchen has. */
export default class Level30488 extends PropBoxLevelBase<typeof scene> {}
