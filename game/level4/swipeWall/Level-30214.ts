import { DressUpLevel } from '../../level/flyingPanel/DressUpLevel.ts';
import type scene from './Level-30214.scene.ts';

/** A robot is put together in front of an audience. */
export default class Level30214 extends DressUpLevel<typeof scene> {}
