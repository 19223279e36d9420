import type scene from './Level-27620.scene.ts';
import { WallStoryLevel } from './WallStoryLevel.ts';

/** She gathers people, and whoever was never hers goes over to the empress in the end. */
export default class Level27620 extends WallStoryLevel<typeof scene> {}
