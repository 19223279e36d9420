import type scene from './Level-30214.scene.ts';
import { WallStoryLevel } from './WallStoryLevel.ts';

/** A robot is put together in front of an audience. */
export default class Level30214 extends WallStoryLevel<typeof scene> {}
