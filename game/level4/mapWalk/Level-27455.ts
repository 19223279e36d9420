import type scene from './Level-27455.scene.ts';
import { WalkStoryLevel } from './WalkStoryLevel.ts';

/** She comes as a princess, and is hired as a frog. */
export default class Level27455 extends WalkStoryLevel<typeof scene> {}
