import type scene from './Level-27494.scene.ts';
import { WallStoryLevel } from './WallStoryLevel.ts';

/** A toad dresses up for his trial of love. */
export default class Level27494 extends WallStoryLevel<typeof scene> {}
