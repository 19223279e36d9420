import { DressUpLevel } from '../../level/flyingPanel/DressUpLevel.ts';
import type scene from './Level-27682.scene.ts';

/** He wants to surprise her, and overdoes it. */
export default class Level27682 extends DressUpLevel<typeof scene> {}
