import { LaneStoryLevel } from './LaneStoryLevel.ts';
import type scene from './Level-30038.scene.ts';

/** He looks at his phone, and the player at the road. */
export default class Level30038 extends LaneStoryLevel<typeof scene> {}
