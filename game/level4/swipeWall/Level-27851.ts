import type scene from './Level-27851.scene.ts';
import { PairStoryLevel } from './PairStoryLevel.ts';

/** Each lives the other one's life for a day. */
export default class Level27851 extends PairStoryLevel<typeof scene> {}
