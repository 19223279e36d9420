import type scene from './Level-27713.scene.ts';
import { PairStoryLevel } from './PairStoryLevel.ts';

/** One can sleep anywhere now, the other one can do sums. */
export default class Level27713 extends PairStoryLevel<typeof scene> {}
