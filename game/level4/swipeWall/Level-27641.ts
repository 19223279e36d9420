import type scene from './Level-27641.scene.ts';
import { PairStoryLevel } from './PairStoryLevel.ts';

/** Two friends are dressed at once, for different places. */
export default class Level27641 extends PairStoryLevel<typeof scene> {}
