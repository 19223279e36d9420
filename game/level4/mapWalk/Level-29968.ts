import type scene from './Level-29968.scene.ts';
import { WalkStoryLevel } from './WalkStoryLevel.ts';

/** Whoever borrows from everybody borrows from his mother, too. */
export default class Level29968 extends WalkStoryLevel<typeof scene> {}
