import { DressUpLevel } from './DressUpLevel.ts';
import type scene from './Level-27767.scene.ts';

/** She arms herself against a demon of a mosquito, and both look for friends. */
export default class Level27767 extends DressUpLevel<typeof scene> {}
