import type scene from './Level-30881.scene.ts';
import { TrayLevelBase } from './TrayLevelBase.ts';

const PHONE = 10;

/** Ten noises are hushed. The last ones are hers: heels under a long skirt, and a telephone in her pocket. */
export default class Level30881 extends TrayLevelBase<typeof scene> {
  protected override readonly partInfo = PHONE;
  protected override readonly goals = {
    3: { shows: ['pocketBox', 'ringing'] },
    7: { shows: ['legBox'] },
    9: { hides: ['heels'] },
  } as const;

  protected override readonly boxes = {
    pocketBox: { swipe: 'up', does: () => this.show('phone2', 'area_10') },
    legBox: { swipe: 'up', does: () => this.show('heels', 'area_9') },
  } as const;

  /** Who has called all the time is seen from close by. */
  protected override async act(id: number) {
    if (id !== PHONE) return;
    this.show('bigPhone1');
    await this.wait(2);
    this.hide('bigPhone1');
  }
}
