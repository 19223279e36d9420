import type scene from './Level-27566.scene.ts';
import { WallStoryLevel } from './WallStoryLevel.ts';

/** She cools down, piece by piece. */
export default class Level27566 extends WallStoryLevel<typeof scene> {}
