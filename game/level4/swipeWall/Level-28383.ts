import type scene from './Level-28383.scene.ts';
import { WallStoryLevel } from './WallStoryLevel.ts';

/** A patient for whom no doctor is trained. */
export default class Level28383 extends WallStoryLevel<typeof scene> {}
