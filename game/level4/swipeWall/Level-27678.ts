import { DressUpLevel } from '../../level/flyingPanel/DressUpLevel.ts';
import type scene from './Level-27678.scene.ts';

/** A bridge grows by what the walls bring, good or not. */
export default class Level27678 extends DressUpLevel<typeof scene> {}
