import type scene from './Level-27678.scene.ts';
import { WallStoryLevel } from './WallStoryLevel.ts';

/** A bridge grows by what the walls bring, good or not. */
export default class Level27678 extends WallStoryLevel<typeof scene> {}
