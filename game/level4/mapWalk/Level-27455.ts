import type scene from './Level-27455.scene.ts';
import { WalkStoryLevel } from './WalkStoryLevel.ts';

/** Nobody had asked her to change. */
export default class Level27455 extends WalkStoryLevel<typeof scene> {}
