import { DressUpLevel } from './DressUpLevel.ts';
import type scene from './Level-27715.scene.ts';

/** She dresses for the wedding of her ex-husband. */
export default class Level27715 extends DressUpLevel<typeof scene> {}
