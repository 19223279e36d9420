import { tween } from '../../../engine/tween.ts';
import { anyWay } from '../../stagecraft/uses.ts';
import type scene from './Level-27618.scene.ts';
import { RegisterEventLevelBase } from './RegisterEventLevelBase.ts';

const [COLD, MUSIC, CLOTHES] = [5, 7, 8];

/** Eight favours in any order. Four more would be meant just as well. */
export default class Level27618 extends RegisterEventLevelBase<typeof scene> {
  protected override readonly boxes = {
    bingxiang_box: { tap: 30, brings: ['bingxiang_open', 'mifan', 'kele'] },
    mifan: { id: 1, onto: 'nv_box' },
    chuanglian: anyWay('left', { id: 2, past: 10 }), // each half is drawn to the other one
    paper: { id: 3, onto: 'nv_box' },
    diannao_screen: { id: 4, doubleTap: 'screen' },
    kongntiao_off: { id: 5, tap: 30 },
    jiasiqi: { id: 6, doubleTap: 'mist' },
    liushengji_box: { id: 7, hold: 0.6, stays: true },
    guimen: { hold: 0.6, brings: ['gui2', 'gui_box'] },
    yifu: { id: 8, onto: 'gui_box' },
    shuibei: { id: 9, onto: 'nv' },
    beizi: { id: 10, onto: 'nv' },
    kele: { id: 13, onto: 'nv' },
    shouji: { id: 14, onto: 'nv', beyond: 5 },
  } as const;

  /** Nobody shivers before the air conditioner is on. */
  protected override isWished(step: number) {
    return step !== MUSIC || this.isDone(COLD);
  }

  /** She goes back to drying her nails when she has said her line. The wardrobe rattles with her clothes until then. */
  protected override async sayStep(id: number) {
    if (this.isTrap(id)) return super.sayStep(id);
    if (id === CLOTHES) await this.#rattle(id);
    else await this.tell(`${id}`);
    this.playAnimation('nv', 'waits');
    await this.tell(...this.wishNow());
  }

  async #rattle(id: number) {
    const shaking = [this.at('gui2'), this.at('after_8')].map(part => {
      const { x } = part;
      const shake = tween(part)
        .to(0.1, { x: x + 6 })
        .to(0.1, { x: x - 6 })
        .forever()
        .start();
      return () => {
        shake.stop();
        part.x = x;
      };
    });
    this.playLevelSound('rattles', true);
    await this.tell(`${id}`);
    for (const stop of shaking) stop();
    this.stopLevelSound('rattles');
  }
}
