import type scene from './Level-28684.scene.ts';
import { RunStoryLevel } from './RunStoryLevel.ts';

/** He brings all that she needs, and lacks only strength. */
export default class Level28684 extends RunStoryLevel<typeof scene> {}
