import { LaneStoryLevel } from './LaneStoryLevel.ts';
import type scene from './Level-28684.scene.ts';

/** He brings all that she needs, and lacks only strength. */
export default class Level28684 extends LaneStoryLevel<typeof scene> {}
