import { DressUpLevel } from '../../level/flyingPanel/DressUpLevel.ts';
import type scene from './Level-27524.scene.ts';

/** A husband comes in parts, and she has a choice of each. */
export default class Level27524 extends DressUpLevel<typeof scene> {}
