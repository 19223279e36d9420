import { DressUpLevel } from '../../level/flyingPanel/DressUpLevel.ts';
import type scene from './Level-27818.scene.ts';

/** She is kept in a village where nobody else can mend the internet. */
export default class Level27818 extends DressUpLevel<typeof scene> {}
