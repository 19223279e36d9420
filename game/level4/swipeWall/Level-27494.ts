import { DressUpLevel } from '../../level/flyingPanel/DressUpLevel.ts';
import type scene from './Level-27494.scene.ts';

/** A toad dresses up for his trial of love. */
export default class Level27494 extends DressUpLevel<typeof scene> {}
