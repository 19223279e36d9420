import { DressUpLevel } from '../../level/flyingPanel/DressUpLevel.ts';
import type scene from './Level-27620.scene.ts';

/** Two sides gather in the palace, and it takes both of them. */
export default class Level27620 extends DressUpLevel<typeof scene> {}
