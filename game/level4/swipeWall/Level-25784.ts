import { TrayLevelBase } from '../../level3/partInfo/TrayLevelBase.ts';
import type scene from './Level-25784.scene.ts';

/** Everybody spends money on a baby. The last note goes to whoever has asked for it. */
export default class Level25784 extends TrayLevelBase<typeof scene> {
  protected readonly partInfo = 10;
  protected override readonly door = 10;
  protected override readonly wants = { 1: 2, 2: 2, 3: 2, 4: 2 };
  protected override readonly goals = {
    8: { when: () => this.at('door2').active },
    9: { when: () => this.at('room9').active },
  };

  protected override readonly boxes = {
    doorBox: { swipe: 'left', does: () => this.swap('door1', 'door2') },
    windowBox: { doubleTap: 'window', does: () => this.swap('window1', 'room9') },
  } as const;
}
