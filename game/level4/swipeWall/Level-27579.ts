import { DressUpLevel } from '../../level/flyingPanel/DressUpLevel.ts';
import type scene from './Level-27579.scene.ts';

/** She dances for somebody who doesn't look away. */
export default class Level27579 extends DressUpLevel<typeof scene> {
  protected override readonly endsEarly = true;
}
