import type { Node } from '../../../engine/node.ts';
import { LEVEL_WIDTH } from '../../common/window.ts';
import { DoorCheckLevelBase } from './DoorCheckLevelBase.ts';
import type scene from './Level-29163.scene.ts';

const DOORSTEP = { x: -285, y: -195, scale: 0.52 } as const;

/** The emperor is seen in the open door. He comes in only to what he likes, and otherwise slips away. */
export default class Level29163 extends DoorCheckLevelBase<typeof scene> {
  protected override standAtDoor(guest: Node): void {
    Object.assign(guest, { ...DOORSTEP, active: true });
  }

  protected override async loseAnim(): Promise<void> {
    this.standAtDoor(this.at('guest'));
    await super.loseAnim();
    this.follow('leave');
    await this.glide('guest', { x: DOORSTEP.x - LEVEL_WIDTH / 2 }, 1);
    await this.wait(0.5);
    this.hide('guest');
  }
}
