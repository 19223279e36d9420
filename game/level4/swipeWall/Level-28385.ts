import { DressUpLevel } from '../../level/flyingPanel/DressUpLevel.ts';
import type scene from './Level-28385.scene.ts';

/** She dresses for a duel, and only wants to be able to move. */
export default class Level28385 extends DressUpLevel<typeof scene> {}
