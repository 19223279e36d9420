import { distance } from '../../../engine/geometry.ts';
import type scene from './Level-26577.scene.ts';
import { RegisterEventLevelBase } from './RegisterEventLevelBase.ts';

const PARTS = ['lun1', 'lun2', 'zuodian', 'cheling'] as const;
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
    shuiguan: {
      id: 2,
      onto: 'before_2',
      stays: true,
      does: () => void this.glide('shuiguan', { x: -68, y: -55 }, 0.2),
    },
    lun1: this.#fits('lun1'),
    lun2: this.#fits('lun2'),
    zuodian: this.#fits('zuodian'),
    cheling: this.#fits('cheling'),
    yifu: { id: 6, onto: 'jia' },
    laji: { id: 7, onto: 'tong' },
    before_8: { id: 8, swipe: 'left', past: 10 },
    koudai_box: { swipe: 'up', past: 5, brings: ['phone'] },
    phone: { id: 9, tap: 30 },
  } as const;

  /** The last of its four parts makes it a bicycle. Her husband has found a use for each of them. */
  #fits(part: (typeof PARTS)[number]) {
    const fitted = () => PARTS.filter(one => this.at(`che_${one}`).active).length;
    const fits = { onto: 'zixingche_area', brings: [`che_${part}`] } as const;
    return {
      uses: [
        { ...fits, id: 3, when: () => fitted() === PARTS.length - 1 },
        { ...fits, for: 3, does: () => void this.speak(`bike${(fitted() || 1) as 1 | 2 | 3}`) },
      ],
    } as const;
  }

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
