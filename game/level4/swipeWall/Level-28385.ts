import type scene from './Level-28385.scene.ts';
import { WallStoryLevel } from './WallStoryLevel.ts';

/** She dresses for a duel, and only wants to be able to move. */
export default class Level28385 extends WallStoryLevel<typeof scene> {}
