import { DoorCheckLevelBase } from './DoorCheckLevelBase.ts';
import type scene from './Level-29163.scene.ts';

/** Without her hat and with glasses she looks like somebody who knits, and then she does. */
export default class Level29163 extends DoorCheckLevelBase<typeof scene> {
  protected override readonly deeds = { 9: () => this.change('mainSk', { shows: ['maoxian', 'zhen'] }) } as const;
}
