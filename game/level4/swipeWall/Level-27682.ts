import type scene from './Level-27682.scene.ts';
import { WallStoryLevel } from './WallStoryLevel.ts';

/** He wants to surprise her, and overdoes it. */
export default class Level27682 extends WallStoryLevel<typeof scene> {}
