import { DressUpLevel } from '../../level/flyingPanel/DressUpLevel.ts';
import type scene from './Level-28383.scene.ts';

/** A patient for whom no doctor is trained. */
export default class Level28383 extends DressUpLevel<typeof scene> {}
