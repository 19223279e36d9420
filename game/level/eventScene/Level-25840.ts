import type scene from './Level-25840.scene.ts';
import { LineupLevelBase } from './LineupLevelBase.ts';

const onAll = { onto: 'baobiao_box' } as const;

export default class Level25840 extends LineupLevelBase<typeof scene> {
  protected readonly lineup = 'baobiao';
  protected readonly finds = {
    1: ['b1'],
    2: ['b2', 'b10'],
    3: ['b3', 'b9'],
    4: ['b4'],
    5: ['b5'],
    6: ['b6'],
    7: ['b7'],
    8: ['b8', 'b11'],
  };

  protected override readonly boxes = {
    door_close: { doubleTap: 'door', brings: ['door_open', 'gangsiqiu'] },
    baobao_box: { swipe: 'up', after: 8, brings: ['baobao_open', 'phone'] },
    gouqi: { onto: 'shuitong_t', brings: ['shuitong_y'] },
    gangsiqiu: { id: 1, ...onAll },
    dianchuifeng: { id: 2, ...onAll },
    juzhong: { id: 3, ...onAll },
    shuitong_y: { id: 4, ...onAll },
    hongsheng: { id: 5, ...onAll },
    juangchi_s: { id: 6, ...onAll },
    book: { id: 7, ...onAll },
    phone: { id: 8, ...onAll },
  } as const;

  /** What no test has found out, a mouse does. */
  protected override async winAnim() {
    this.show('mouse');
    this.playSound('mouse');
    await this.glide('mouse', { x: 180 }, 0.8);
    this.playAnimation('b12', 'afraid');
    await this.speak('win');
    await this.glide('b12', { x: -80, y: -120 }, 0.4);
    this.playAnimation('fupo', 'brave');
    await this.speak('win2');
    this.suc();
  }
}
