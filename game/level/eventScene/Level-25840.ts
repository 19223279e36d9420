import type scene from './Level-25840.scene.ts';
import { LineupLevelBase } from './LineupLevelBase.ts';

/** People at the back are tested with the others. */
const all = (id: number) =>
  ({
    uses: [
      { id, onto: 'baobiao_box' },
      { id, onto: 'houpai_box' },
    ],
  }) as const;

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
    baobao_box: { swipe: 'up', past: 8, brings: ['baobao_open', 'phone'] },
    gouqi: { onto: 'shuitong_t', hides: ['shuitong_t'], brings: ['yinshuiji', 'shuitong_y'] },
    gangsiqiu: all(1),
    dianchuifeng: all(2),
    juzhong: all(3),
    shuitong_y: all(4),
    hongsheng: all(5),
    juangchi_s: all(6),
    book: all(7),
    phone: all(8),
  } as const;

  /** A mouse finds out what no test has. */
  protected override async winAnim() {
    this.show('mouse');
    this.playSound('mouse');
    await this.glide('mouse', { x: 180 }, 0.8);
    this.playAnimation('b12', 'afraid');
    await this.speak('win');
    await this.glide('b12', { x: -60, y: -260 }, 0.4);
    this.playAnimation('fupo', 'brave');
    await this.speak('win2');
    this.suc();
  }
}
