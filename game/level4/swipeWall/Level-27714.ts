import type scene from './Level-27714.scene.ts';
import { PairStoryLevel } from './PairStoryLevel.ts';

/** Two bodies, and each has the other one's habits. */
export default class Level27714 extends PairStoryLevel<typeof scene> {}
