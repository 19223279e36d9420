import type scene from './Level-28064.scene.ts';
import { WallStoryLevel } from './WallStoryLevel.ts';

/** Six plans to get away from somebody who has never caught anybody before. */
export default class Level28064 extends WallStoryLevel<typeof scene> {}
