import { AirSupplyLevelBase } from './AirSupplyLevelBase.ts';
import type scene from './Level-27403.scene.ts';

const toGirl = { onto: 'nv_box' } as const;
const WORM = 7;

/** Nobody may hear her: a snake is the one thing that makes her scream. */
export default class Level27403 extends AirSupplyLevelBase<typeof scene> {
  protected readonly hidden = 'nvhai';

  protected override readonly boxes = {
    lvzhi: { swipe: 'up', past: 8, brings: ['fanshu'] },
    baobao3: { swipe: 'down', past: 5, brings: ['baobao2', 'yimajin'] },
    xiguan: { id: 1, ...toGirl },
    zhulin: { id: 2, ...toGirl },
    suliaodai: { id: 3, ...toGirl },
    yimajin: { id: 4, ...toGirl },
    kele: { id: 5, ...toGirl },
    fanshu: { id: 6, ...toGirl },
    qiuyin_box: { id: 7, ...toGirl },
    taiyang: { id: 8, ...toGirl },
    she_box: { ...toGirl, harms: true, does: () => void this.#scream() },
  } as const;

  /** While he listens, nothing else is brought to her before the last thing has run out. */
  protected override async help(id: number) {
    this.state = 'checkWin';
    this.setShown('qiuyin2', id === WORM);
    const isOut = await super.help(id);
    this.hide('qiuyin2');
    if (!this.isOver) this.state = 'waitTouch';
    return isOut;
  }

  async #scream() {
    this.state = 'over';
    this.show('she_box');
    this.glide('she_box', { x: -100, y: -420 }, 0.2);
    this.playAnimation('nvhai', 'bitten');
    await this.tell('bitten', 'found');
    this.lose();
  }

  protected override async winAnim() {
    await this.speak('leaves');
    this.playAnimation('nan', 'leaves');
    await this.glide('nan', { x: 500 }, 0.8);
    this.playAnimation('nvhai', 'free');
    await this.speak('free');
    this.suc();
  }
}
