import { DressUpLevel } from './DressUpLevel.ts';
import type scene from './Level-27715.scene.ts';

/** Nobody but stars may walk on the red carpet, and she has noodles to deliver. */
export default class Level27715 extends DressUpLevel<typeof scene> {}
