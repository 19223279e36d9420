import type scene from './Level-30680.scene.ts';
import { PropBoxLevelBase } from './PropBoxLevelBase.ts';

/** A star takes every wish at its word. */
export default class Level30680 extends PropBoxLevelBase<typeof scene> {}
