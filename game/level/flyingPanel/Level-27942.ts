import { DressUpLevel } from './DressUpLevel.ts';
import type scene from './Level-27942.scene.ts';

/** She dresses for her first day at work, and does it too well. */
export default class Level27942 extends DressUpLevel<typeof scene> {}
