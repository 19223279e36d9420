import type scene from './Level-30175.scene.ts';
import { VisitorLevelBase } from './VisitorLevelBase.ts';

/** She is kept busy far from the curtain. With water on the floor she mops her way up to it. */
export default class Level30175 extends VisitorLevelBase<typeof scene> {}
