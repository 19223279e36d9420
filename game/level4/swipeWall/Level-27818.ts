import type scene from './Level-27818.scene.ts';
import { WallStoryLevel } from './WallStoryLevel.ts';

/** She is kept in a village where nobody else can mend the internet. */
export default class Level27818 extends WallStoryLevel<typeof scene> {}
