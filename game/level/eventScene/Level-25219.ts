import { anyWay } from '../../stagecraft/uses.ts';
import type scene from './Level-25219.scene.ts';
import { RegisterEventLevelBase } from './RegisterEventLevelBase.ts';

const LIGHT = 9;

export default class Level25219 extends RegisterEventLevelBase<typeof scene> {
  protected override readonly talkLocks = false;

  protected override readonly boxes = {
    dengzhao: { id: 1, onto: 'deng', does: () => this.#hide('deng', 'shade') },
    penzai: { id: 2, onto: 'hua', does: () => this.#hide('hua', 'plant') },
    huakuang: { id: 3, onto: 'hua2', does: () => this.#hide('hua2', 'frame') },
    chuanglian: { id: 4, onto: 'lian', does: () => void this.playAnimation('lian', 'hides') },
    shafatao: { id: 5, onto: 'yizi', does: () => this.#hide('yizi', 'sofa') },
    dangao: { id: 6, onto: 'zhixiang' },
    zhixiang: { id: 6, onto: 'dangao', stays: true, hides: ['dangao'] },
    qiqiu: { id: 7, onto: 'chuang' },
    hengfu: anyWay('up', { id: 8, past: 8 }),
    kaiguan: {
      id: LIGHT,
      tap: 50,
      stays: true,
      when: () => this.completed.size >= this.stepCount - 1,
      hides: ['lit'],
      brings: ['ye'],
    },
  } as const;

  /** People with something to hide behind keep still. */
  #hide(who: 'deng' | 'hua' | 'hua2' | 'yizi', behind: string) {
    const figure = this.figure(who);
    figure.setSlot(behind, 1);
    figure.play('hides', true);
  }

  protected override async winAnim() {
    this.playAnimation('ta', 'walks');
    await this.glide('ta', { x: 280, y: -290 }, 0.8);
    this.playClickSound(); // she has reached the switch
    this.hide('ye');
    this.show('lit');
    await this.glide('ta', { x: -95, y: -630 }, 1);
    this.playAnimation('ta', 'sits');
    this.playAnimation('yizi', 'squashed');
    await this.speak('win');
    await this.speak('win2');
    this.suc();
  }
}
