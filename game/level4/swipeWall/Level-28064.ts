import { DressUpLevel } from '../../level/flyingPanel/DressUpLevel.ts';
import type scene from './Level-28064.scene.ts';

/** Six plans to get away from somebody who has never caught anybody before. */
export default class Level28064 extends DressUpLevel<typeof scene> {}
