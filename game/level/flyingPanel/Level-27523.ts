import { DressUpLevel } from './DressUpLevel.ts';
import type scene from './Level-27523.scene.ts';

/** She wears whatever the panels bring, and her grandmother has a word for it. */
export default class Level27523 extends DressUpLevel<typeof scene> {}
