import type scene from './Level-28045.scene.ts';
import { WallStoryLevel } from './WallStoryLevel.ts';

/** She dresses to bury somebody's freedom. */
export default class Level28045 extends WallStoryLevel<typeof scene> {}
