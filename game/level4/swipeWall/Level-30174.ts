import type scene from './Level-30174.scene.ts';
import { PairStoryLevel } from './PairStoryLevel.ts';

/** What the one can't stand does the other one good. */
export default class Level30174 extends PairStoryLevel<typeof scene> {}
