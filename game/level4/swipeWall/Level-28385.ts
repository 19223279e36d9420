import { DressUpLevel } from '../../level/flyingPanel/DressUpLevel.ts';
import type scene from './Level-28385.scene.ts';

/** She wants to win, not to be looked at. */
export default class Level28385 extends DressUpLevel<typeof scene> {
  protected override readonly endsEarly = true;
}
