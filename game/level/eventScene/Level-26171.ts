import type { Point } from '../../../engine/geometry.ts';
import type scene from './Level-26171.scene.ts';
import { RegisterEventLevelBase } from './RegisterEventLevelBase.ts';

type People = 'banniang' | 'xinlang' | 'xinniang' | 'banlang';

const IN_FRONT = 100;
/** So much of a pull moves somebody who is held. */
const TUG = 0.04;

export default class Level26171 extends RegisterEventLevelBase<typeof scene> {
  protected override readonly talkLocks = false;
  /** While she holds the groom's hand, nobody changes places. */
  isFree = false;
  /** The line that is said when places have been changed. */
  protected carried: '1100' | '1101' = '1101';

  protected override readonly boxes = {
    banniang_lian_box: { id: 1, tap: 50, does: () => this.#look('banniang') },
    banniang_shou_box: { id: 2, tap: 50, does: () => this.#letGo() },
    banniang_du_box: { id: 3, swipe: 'down', past: 8, does: () => void this.#dropMelon() },
    waitao: {
      id: 4,
      onto: 'banniang_box',
      lifted: () => this.change('banlang', { hides: ['coat'] }),
      putBack: () => this.change('banlang', { shows: ['coat'] }),
      does: () => this.change('banniang', { shows: ['coat'] }),
    },
    xinlang_lian_box: { id: 5, tap: 50, does: () => this.#look('xinlang') },
    xinlang_jiao_box: { id: 6, tap: 50, does: () => this.change('xinlang', { hides: ['crab'] }) },
    xinniang_lian_box: { id: 7, tap: 50, does: () => this.#look('xinniang') },
    tousha: {
      id: 8,
      onto: 'xinniang_box',
      lifted: () => this.change('banniang', { hides: ['veil', 'wreath'] }),
      putBack: () => this.change('banniang', { shows: ['veil', 'wreath'] }),
      does: () => this.change('xinniang', { shows: ['veil', 'wreath'] }),
    },
    xinniang_du_box: {
      id: 9,
      swipe: 'up',
      past: 8,
      does: () => this.change('xinniang', { shows: ['skirt'], hides: ['clothes'] }),
    },
    banlang_lian_box: { id: 10, tap: 50, does: () => this.#look('banlang') },
    banniang_box: this.#changesWith('banlang_box'),
    banlang_box: this.#changesWith('banniang_box'),
    camera: { tap: 50, stays: true, does: () => void this.speak('early') },
  } as const;

  #look(who: People) {
    this.change(who, { shows: ['face2'], hides: ['face'] });
  }

  #letGo() {
    this.isFree = true;
    this.hide('qianshou');
  }

  async #dropMelon() {
    this.change('banniang', { hides: ['melon'] });
    const { x } = this.at('banniang_box');
    this.at('qiu').x = x;
    this.show('qiu');
    await this.glide('qiu', { y: -310 }, 0.4);
    await this.glide('qiu', { x: Math.sign(x) * 480, y: -360 }, 0.5); // it rolls out of the picture
    this.hide('qiu');
  }

  #changesWith<Other extends 'banniang_box' | 'banlang_box'>(other: Other) {
    const change = { onto: other, stays: true } as const;
    return {
      follows: (by: Point) => (this.isFree ? by : { x: by.x * TUG, y: 0 }),
      uses: [
        { ...change, id: 11, when: () => this.isFree, does: () => this.#changePlaces(other) },
        { ...change, when: () => !this.isFree, does: () => this.#stay(other) },
      ],
    } as const;
  }

  async #changePlaces(other: 'banniang_box' | 'banlang_box') {
    this.carried = other === 'banlang_box' ? '1101' : '1100';
    await this.changeHomes(this.at('banniang_box'), this.at('banlang_box'));
    for (const one of ['banniang_box', 'banlang_box'] as const) this.clearEvent(this.at(one));
  }

  /** The one who was carried to the other's place has something to say. */
  protected override async sayStep(id: number) {
    if (id === 11) await this.tell(this.carried);
    return super.sayStep(id);
  }

  #stay(other: 'banniang_box' | 'banlang_box') {
    this.back(this.at(other === 'banlang_box' ? 'banniang_box' : 'banlang_box'));
    this.speak('held');
  }

  protected override async winAnim() {
    await this.takePhoto();
    await this.speak('win');
    this.at('banniang_box').zIndex = IN_FRONT;
    this.playAnimation('banniang', 'inLove');
    this.playAnimation('sheyingshi', 'shy');
    await this.glide('banniang', { x: -135, y: -415 }, 0.5);
    await this.speak('win2');
    this.suc();
  }
}
