import { DressUpLevel } from './DressUpLevel.ts';
import type scene from './Level-27651.scene.ts';

/** A man who has just woken up becomes a man of style. */
export default class Level27651 extends DressUpLevel<typeof scene> {}
