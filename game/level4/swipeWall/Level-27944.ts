import { DressUpLevel } from '../../level/flyingPanel/DressUpLevel.ts';
import type scene from './Level-27944.scene.ts';

/** Eight questions, and the length of an answer is what counts. */
export default class Level27944 extends DressUpLevel<typeof scene, 'nan'> {
  protected override readonly endsEarly = true;
  protected override readonly role = 'nan';
  protected override readonly roleSpine = 'nan';
}
