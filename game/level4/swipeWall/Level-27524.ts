import type scene from './Level-27524.scene.ts';
import { WallStoryLevel } from './WallStoryLevel.ts';

/** A husband comes in parts, and she has a choice of each. */
export default class Level27524 extends WallStoryLevel<typeof scene> {}
