import type { SlotsOf } from '../../common/scene.ts';
import type scene from './Level-25742.scene.ts';
import { RegisterEventLevelBase } from './RegisterEventLevelBase.ts';

type Flower = SlotsOf<typeof scene, 'nv'> & `t${number}`;
const FLOWERS = [1, 2, 3, 4, 5, 6, 7, 8, 9, 10, 11, 12, 13, 14].map(i => `t${i}` as Flower);

const PRINT_SECONDS = 3;

export default class Level25742 extends RegisterEventLevelBase<typeof scene> {
  protected override readonly talkLocks = false;

  protected override readonly boxes = {
    saoba: this.#puts(1, 't12'),
    qiangniuhua_hua: this.#puts(2, 't2'),
    yezi: this.#puts(3, 't8'),
    bingxiang_box: { tap: 50, brings: ['bingxiang_open', 'caihua'] },
    caihua: this.#puts(4, 't13'),
    jinzhengu: this.#puts(5, 't14'),
    guizi_open_box: { tap: 50, brings: ['guizi_open', 'jiaoquang'] },
    jiaoquang: this.#puts(6, 't6'),
    yangmao: this.#puts(7, 't10'),
    zhijin: this.#puts(8, 't11'),
    zhizhuwang: this.#puts(9, 't7'),
    xiezi_hua: this.#puts(10, 't1'),
    luosifen: { onto: 'tieguo', brings: ['miantiao'] },
    miantiao: this.#puts(11, 't9'),
    xianhua: this.#puts(12, 't5'),
    door_close: { swipe: 'right', past: 8, brings: ['door_open', 'men_box'] },
    men_box: { swipe: 'up', past: 8, brings: ['money'], does: () => void this.playAnimation('baba', 'stands') },
    money: this.#puts(13, 't4'),
    zhenxian: { onto: 'yujin', hides: ['yujin'], brings: ['maojinhua'] },
    maojinhua: this.#puts(14, 't3'),
    nv_tou_box: { id: 15, swipe: 'left', past: 8, does: () => void this.playAnimation('nv', 'tidies') },
  } as const;

  protected override showProgress() {
    const done = this.completed.size;
    this.fillBar(done / this.stepCount, `(${done}/${this.stepCount})`);
  }
  #puts(id: number, flower: Flower) {
    return { id, onto: 'nv_tou', does: () => this.#put(flower) } as const;
  }

  #put(flower: Flower) {
    this.change('nv', { shows: [flower] });
    if (this.completed.size === this.stepCount - 2) this.show('nv_tou_box');
  }

  protected override async sayStep(id: number) {
    const isFull = this.completed.size === this.stepCount - 1;
    if (isFull) this.guide({ thing: this.at('nv_tou_box'), gesture: 'left' }); // time is short, and nobody expects a swipe
    await super.sayStep(id);
    if (isFull && !this.isComplete) await this.speak('ready');
  }

  /** All that is left of spring is on the photo. */
  protected override async winAnim() {
    await this.takePhoto();
    this.copyLook('nv', 'nv2');
    this.show('result');
    this.playSound('result');
    await this.wait(PRINT_SECONDS);
    this.hide('result');
    const ground = this.at('yang').y;
    await this.glide('yang', { x: 170, y: 40 }, 0.6);
    this.change('nv', { hides: FLOWERS });
    await this.glide('yang', { x: 200, y: ground }, 0.5);
    this.playAnimation('nv', 'misses');
    await this.speak('win', 'win2');
    this.suc();
  }
}
