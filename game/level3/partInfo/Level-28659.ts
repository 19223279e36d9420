import type scene from './Level-28659.scene.ts';
import { TrayLevelBase } from './TrayLevelBase.ts';

const DOOR = 12;

/**
 * Things with a tie belong to a man with a job. Opening the door before all is ready loses; afterwards it opens by itself.
 */
export default class Level28659 extends TrayLevelBase<typeof scene> {
  protected override readonly door = DOOR;
  protected override readonly boxes = {
    men: { id: DOOR, tap: 60 },
    doumaobang: { id: 10, onto: 'niao', brings: ['zhaopian'], when: () => this.completed.has(9) },
    zhaopian: { id: 11, onto: 'xiangkuang' },
  } as const;

  protected override async winAnim(): Promise<void> {
    this.setShown('before_12', false);
    await this.comeIn();
    await super.winAnim();
  }
}
