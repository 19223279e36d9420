import { distance } from '../../../engine/geometry.ts';
import type scene from './Level-26577.scene.ts';
import { RegisterEventLevelBase } from './RegisterEventLevelBase.ts';

const DEGREES = 180 / Math.PI;

/** Chores in any order. The hose reaches from the tap to wherever its end is. */
export default class Level26577 extends RegisterEventLevelBase<typeof scene> {
  protected override readonly boxes = {
    saoba: {
      uses: [
        { id: 1, onto: 'nv_box', does: () => this.#sweep() },
        { id: 1, onto: 'yedi', beyond: 60, does: () => this.#sweep() },
      ],
    },
    shuiguan: { id: 2, onto: 'before_2' },
    lun1: { id: 3, onto: 'zixingche_area' },
    lun2: { id: 4, onto: 'zixingche_area' },
    zuodian: { id: 5, onto: 'zixingche_area' },
    cheling: { id: 10, onto: 'zixingche_area' },
    yifu: { id: 6, onto: 'jia' },
    laji: { id: 7, onto: 'tong' },
    before_8: { id: 8, swipe: 'left', past: 10 },
    koudai_box: { swipe: 'up', past: 5, brings: ['phone'] },
    phone: { id: 9, tap: 30 },
  } as const;

  async #sweep() {
    this.playAnimation('nv', 'sweeps');
    await this.glide('nv', { x: -80, y: -400 }, 0.8);
    this.hide('before_1');
    await this.glide('nv', { x: 20, y: -330 }, 0.6);
  }

  override onLevelUpdate(seconds: number): void {
    super.onLevelUpdate(seconds);
    const [hose, end] = [this.at('shuiguan_shen'), this.at('shuiguan')];
    const to = end.live ? end.position : { x: hose.x, y: hose.y - 60 };
    hose.height = distance(hose.position, to);
    hose.angle = Math.atan2(to.x - hose.x, hose.y - to.y) * DEGREES;
  }

  protected override async turnPage(): Promise<void> {
    this.show('koudai_box');
    await super.turnPage();
  }
}
