import { DressUpLevel } from './DressUpLevel.ts';
import type scene from './Level-27563.scene.ts';

/** The wind brings whatever her neighbours have hung out, and she has an interview. */
export default class Level27563 extends DressUpLevel<typeof scene> {}
