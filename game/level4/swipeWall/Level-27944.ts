import type scene from './Level-27944.scene.ts';
import { WallStoryLevel } from './WallStoryLevel.ts';

/** Two ghosts ask, and like to hear something nice. */
export default class Level27944 extends WallStoryLevel<typeof scene> {}
