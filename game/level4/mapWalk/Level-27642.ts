import type scene from './Level-27642.scene.ts';
import { WalkStoryLevel } from './WalkStoryLevel.ts';

/** Each does for the other what the other one has just given up. */
export default class Level27642 extends WalkStoryLevel<typeof scene> {}
