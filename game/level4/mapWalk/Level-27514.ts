import type scene from './Level-27514.scene.ts';
import { WalkStoryLevel } from './WalkStoryLevel.ts';

/** She was only there to bring noodles. */
export default class Level27514 extends WalkStoryLevel<typeof scene> {}
