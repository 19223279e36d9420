import { DressUpLevel } from '../../level/flyingPanel/DressUpLevel.ts';
import type scene from './Level-27643.scene.ts';

/** A house grows by what the walls bring, good or not. */
export default class Level27643 extends DressUpLevel<typeof scene> {}
