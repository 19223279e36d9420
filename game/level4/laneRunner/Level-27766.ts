import { LaneStoryLevel } from './LaneStoryLevel.ts';
import type scene from './Level-27766.scene.ts';

/** The faster he runs, the better the company. */
export default class Level27766 extends LaneStoryLevel<typeof scene> {}
