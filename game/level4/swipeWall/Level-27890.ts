import type scene from './Level-27890.scene.ts';
import { PairStoryLevel } from './PairStoryLevel.ts';

/** Two sets of the same clothes, and each half is made for one of them. */
export default class Level27890 extends PairStoryLevel<typeof scene> {}
