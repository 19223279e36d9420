import type scene from './Level-24493.scene.ts';
import { RegisterEventLevelBase } from './RegisterEventLevelBase.ts';

const onBride = { onto: 'p1' } as const;

export default class Level24493 extends RegisterEventLevelBase<typeof scene> {
  protected override readonly talkLocks = false;

  protected override readonly boxes = {
    paomian: {
      id: 1,
      onto: 'guizi',
      lifted: () => this.updataSlot('xinniang', 'noodles', 0),
      putBack: () => this.updataSlot('xinniang', 'noodles', 1),
      brings: ['noodles'],
    },
    p1_veil_move: {
      id: 2,
      onto: 'head',
      lifted: () => this.updataSlot('xinniang', 'bib', 0),
      putBack: () => this.updataSlot('xinniang', 'bib', 1),
      does: () => this.change('xinniang', { shows: ['veil', 'wreath'] }),
    },
    juanfa_box: { id: 3, swipe: 'up', past: 8, does: () => this.updataSlot('xinniang', 'curlers', 0) },
    mianmo_box: { id: 4, swipe: 'down', past: 8, does: () => this.updataSlot('xinniang', 'sheet', 0) },
    p3_dress: { id: 5, ...onBride, does: () => this.#changeClothes() },
    lalian_box: { id: 6, swipe: 'up', past: 8 },
    xianglian: { id: 7, ...onBride, does: () => this.updataSlot('xinniang', 'pearls', 1) },
    gaogenxie: {
      id: 8,
      ...onBride,
      does: () => this.change('xinniang', { shows: ['heels'], hides: ['shoes'] }),
    },
    diamond_move: {
      id: 9,
      ...onBride,
      lifted: () => this.updataSlot('mama', 'ring', 0),
      putBack: () => this.updataSlot('mama', 'ring', 1),
      does: () => this.updataSlot('xinniang', 'ring', 1),
    },
    kouhong: {
      id: 10,
      ...onBride,
      when: () => this.completed.has(4),
      lifted: () => this.updataSlot('didi_sk', 'stick', 0),
      putBack: () => this.updataSlot('didi_sk', 'stick', 1),
      does: () => this.updataSlot('xinniang', 'lips', 1),
    },
    penghua: {
      id: 11,
      ...onBride,
      lifted: () => this.updataSlot('didi_sk', 'flowers', 0),
      putBack: () => this.updataSlot('didi_sk', 'flowers', 1),
      does: () => this.updataSlot('xinniang', 'flowers', 1),
    },
    hongqunzi: {
      id: 12,
      onto: 'p3',
      when: () => this.completed.has(5),
      does: () => this.change('mama', { shows: ['red'], hides: ['pyjamas'] }),
    },
    erhuan: { id: 13, ...onBride, does: () => this.updataSlot('xinniang', 'earrings', 1) },
    baba_box: { id: 14, swipe: 'up', past: 8, does: () => void this.playAnimation('baba', 'stands') },
    p2_cloth_box: { id: 15, hold: 1, does: () => this.#groomComes() },
    bingtang: { uses: [] },
  } as const;

  #changeClothes() {
    this.change('mama', { shows: ['pyjamas'], hides: ['clothes'] });
    this.change('xinniang', { shows: ['wedding'], hides: ['clothes'] });
    this.show('lalian_box');
  }

  #groomComes() {
    this.playAnimation('groom', 'ready');
  }

  /** The photo shows whose day it is. */
  protected override async winAnim() {
    this.hide('guizi', 'noodles', 'bingtang');
    await Promise.all([this.glide('p3', { x: 0 }, 0.5), this.glide('p1', { x: -250 }, 0.5)]);
    await this.takePhoto();
    this.playAnimation('xinniang', 'asks');
    await this.speak('win');
    this.suc();
  }
}
