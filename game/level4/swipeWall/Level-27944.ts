import { DressUpLevel } from '../../level/flyingPanel/DressUpLevel.ts';
import type scene from './Level-27944.scene.ts';

/** Two ghosts ask, and like to hear something nice. */
export default class Level27944 extends DressUpLevel<typeof scene> {}
