import { DressUpLevel } from '../../level/flyingPanel/DressUpLevel.ts';
import type scene from './Level-28045.scene.ts';

/** She dresses to bury somebody's freedom. */
export default class Level28045 extends DressUpLevel<typeof scene> {}
