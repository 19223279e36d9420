import { DressUpLevel } from '../../level/flyingPanel/DressUpLevel.ts';
import type scene from './Level-27818.scene.ts';

/** She wants to leave, and they love her. */
export default class Level27818 extends DressUpLevel<typeof scene> {}
