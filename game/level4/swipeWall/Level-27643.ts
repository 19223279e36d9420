import type scene from './Level-27643.scene.ts';
import { WallStoryLevel } from './WallStoryLevel.ts';

/** A house grows by what the walls bring, good or not. */
export default class Level27643 extends WallStoryLevel<typeof scene> {}
