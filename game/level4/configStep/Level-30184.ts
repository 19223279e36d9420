import { DoorCheckLevelBase } from './DoorCheckLevelBase.ts';
import type scene from './Level-30184.scene.ts';

/** Into the open manhole nothing may fall, as long as it has no lid. */
export default class Level30184 extends DoorCheckLevelBase<typeof scene> {
  protected override readonly goals = { 11: { when: () => !this.opened.includes('gai') } };
}
