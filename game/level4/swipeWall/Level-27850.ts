import type scene from './Level-27850.scene.ts';
import { PairStoryLevel } from './PairStoryLevel.ts';

/** Two women have traded centuries and kept their job. */
export default class Level27850 extends PairStoryLevel<typeof scene> {}
