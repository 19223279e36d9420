import type scene from './Level-24493.scene.ts';
import { RegisterEventLevelBase } from './RegisterEventLevelBase.ts';

const onBride = { onto: 'p1' } as const;

export default class Level24493 extends RegisterEventLevelBase<typeof scene> {
  protected override readonly talkLocks = false;

  protected override readonly boxes = {
    paomian: {
      id: 1,
      onto: 'guizi',
      lifted: () => this.change('xinniang', { hides: ['noodles'] }),
      putBack: () => this.change('xinniang', { shows: ['noodles'] }),
      brings: ['noodles'],
    },
    p1_veil_move: {
      id: 2,
      onto: 'head',
      lifted: () => this.change('xinniang', { hides: ['bib'] }),
      putBack: () => this.change('xinniang', { shows: ['bib'] }),
      does: () => this.change('xinniang', { shows: ['veil', 'wreath'] }),
    },
    juanfa_box: { id: 3, swipe: 'up', past: 8, does: () => this.change('xinniang', { hides: ['curlers'] }) },
    mianmo_box: { id: 4, swipe: 'down', past: 8, does: () => this.change('xinniang', { hides: ['sheet'] }) },
    p3_dress: {
      id: 5,
      ...onBride,
      lifted: () => this.change('mama', { shows: ['pyjamas'], hides: ['clothes'] }),
      putBack: () => this.change('mama', { shows: ['clothes'], hides: ['pyjamas'] }),
      does: () => this.#changeClothes(),
    },
    lalian_box: { id: 6, swipe: 'up', past: 8 },
    xianglian: { id: 7, ...onBride, does: () => this.change('xinniang', { shows: ['pearls'] }) },
    gaogenxie: {
      id: 8,
      ...onBride,
      does: () => this.change('xinniang', { shows: ['heels'], hides: ['shoes'] }),
    },
    diamond_move: {
      id: 9,
      ...onBride,
      lifted: () => this.change('mama', { hides: ['ring'] }),
      putBack: () => this.change('mama', { shows: ['ring'] }),
      does: () => this.change('xinniang', { shows: ['ring'] }),
    },
    kouhong: {
      id: 10,
      ...onBride,
      when: () => this.completed.has(4),
      lifted: () => this.change('didi_sk', { hides: ['stick'] }),
      putBack: () => this.change('didi_sk', { shows: ['stick'] }),
      does: () => this.change('xinniang', { shows: ['lips'] }),
    },
    penghua: {
      id: 11,
      ...onBride,
      lifted: () => this.change('didi_sk', { hides: ['flowers'] }),
      putBack: () => this.change('didi_sk', { shows: ['flowers'] }),
      does: () => this.change('xinniang', { shows: ['flowers'] }),
    },
    hongqunzi: {
      id: 12,
      onto: 'p3',
      when: () => this.completed.has(5),
      does: () => this.change('mama', { shows: ['red'], hides: ['pyjamas'] }),
    },
    erhuan: { id: 13, ...onBride, does: () => this.change('xinniang', { shows: ['earrings'] }) },
    baba_box: { id: 14, swipe: 'up', past: 8, does: () => this.#getUp() },
    p2_cloth_box: { id: 15, hold: 1, does: () => this.#groomComes() },
    bingtang: { uses: [] },
  } as const;

  #changeClothes() {
    this.change('xinniang', { shows: ['wedding'], hides: ['clothes'] });
    this.show('lalian_box');
  }

  #getUp() {
    this.playAnimation('baba', 'stands');
    Object.assign(this.at('baba'), { scale: 0.68, x: -218, y: -645 });
  }

  #groomComes() {
    this.playAnimation('groom', 'ready');
  }

  /** The photo shows whose day it is. */
  protected override async winAnim() {
    this.hide('guizi', 'noodles', 'bingtang');
    await Promise.all([this.glide('p3', { x: 15 }, 0.5), this.glide('p1', { x: -205 }, 0.5)]);
    await this.takePhoto();
    this.playAnimation('xinniang', 'asks');
    await this.speak('win');
    this.suc();
  }
}
