import { DressUpLevel } from '../../level/flyingPanel/DressUpLevel.ts';
import type scene from './Level-28064.scene.ts';

/** Whoever has caught her would like to be rid of her. */
export default class Level28064 extends DressUpLevel<typeof scene> {}
