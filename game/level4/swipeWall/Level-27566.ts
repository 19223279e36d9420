import { DressUpLevel } from '../../level/flyingPanel/DressUpLevel.ts';
import type scene from './Level-27566.scene.ts';

/** She cools down, piece by piece. */
export default class Level27566 extends DressUpLevel<typeof scene> {}
