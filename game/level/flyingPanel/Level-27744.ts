import { DressUpLevel } from './DressUpLevel.ts';
import type scene from './Level-27744.scene.ts';

/** She wants to look well under a stranger's umbrella. */
export default class Level27744 extends DressUpLevel<typeof scene> {}
