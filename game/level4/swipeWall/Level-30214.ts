import { DressUpLevel } from '../../level/flyingPanel/DressUpLevel.ts';
import type scene from './Level-30214.scene.ts';

/** The better the robot, the worse the help. */
export default class Level30214 extends DressUpLevel<typeof scene, 'ji'> {
  protected override readonly role = 'ji';
  protected override readonly roleSpine = 'ji';
}
