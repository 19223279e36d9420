import type scene from './Level-27766.scene.ts';
import { RunStoryLevel } from './RunStoryLevel.ts';

/** The faster he runs, the better the company. */
export default class Level27766 extends RunStoryLevel<typeof scene> {}
