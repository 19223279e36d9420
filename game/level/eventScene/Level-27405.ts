import { shuffle } from '../../common/LevelUtils.ts';
import type scene from './Level-27405.scene.ts';
import { LineupLevelBase } from './LineupLevelBase.ts';

/** Between a wrong thing and what comes of it. */
const DREAD_SECONDS = 1.5;
const onAll = { onto: 'weiren_box' } as const;

export default class Level27405 extends LineupLevelBase<typeof scene> {
  protected readonly lineup = 'weiren';
  protected readonly finds = {
    1: ['w1'],
    2: ['w2'],
    3: ['w3'],
    4: ['w4'],
    5: ['w5'],
    6: ['w6'],
    7: ['w7'],
    8: ['w8'],
    9: ['w9'],
  };

  protected override readonly vanishing = [4, 8];
  protected override readonly boxes = {
    chuanglian: { swipe: 'right', past: 8, brings: ['xixuegui'] },
    guizi_box: { swipe: 'down', past: 8, brings: ['guizi', 'zupu'] },
    dianshiji_box: { doubleTap: 'television', brings: ['dianshiliang'] },
    xixuegui: { id: 1, ...onAll },
    zupu: { id: 2, ...onAll },
    dianshiji: { id: 3, ...onAll, needs: ['dianshiliang'] },
    xicengqi: { id: 4, ...onAll },
    jingzi: { id: 5, ...onAll },
    guopan: { id: 6, ...onAll },
    siwa: {
      id: 7,
      ...onAll,
      lifted: () => this.change('nv', { hides: ['socks'] }),
      putBack: () => this.change('nv', { shows: ['socks'] }),
    },
    hulu: { id: 8, ...onAll },
    mujian: { id: 9, ...onAll },
    chuizi: {
      uses: [
        { onto: 'liefeng', hides: ['liefeng'], brings: ['dadong', 'mujian'], does: () => this.playSound('hammer') },
        { id: 11, ...onAll, does: () => this.#uses('hammer') },
      ],
    },
    phone: { id: 10, ...onAll, does: () => this.#uses('phone') },
    shizijia: { id: 12, ...onAll, does: () => this.#uses('cross') },
  } as const;

  protected override opening(): Promise<void> {
    return this.tell('start', 'start2', 'start3');
  }

  /** She puts her parcel down for it. */
  #uses(thing: 'phone' | 'cross' | 'hammer'): void {
    if (thing === 'hammer') this.playAnimation('nv', 'hurt');
    this.change('nv', { shows: [thing], hides: ['parcel'] });
  }

  /** The first one stands apart and goes with him who has come for her. */
  protected override async sayStep(id: number) {
    if (this.isTrap(id)) {
      await this.wait(DREAD_SECONDS);
      this.show('fail_anim');
    }
    this.setShown('shuaigui', id === 1);
    const goes = id === 1 && this.wait(2.2).then(() => this.glide('shuaigui', { x: 600 }, 0.6));
    const says = super.sayStep(id);
    if (id === 1) this.at('shuaigui').y = this.at('w1').y;
    await says;
    await goes;
  }

  /** Nobody knows where the others stand. */
  protected override initNode() {
    super.initNode();
    const row = this.at('weiren').children.filter(({ name }) => name !== 'w1');
    const places = shuffle(row.map(one => ({ position: one.position, scale: one.scaleX, zIndex: one.zIndex })));
    for (const [i, place] of places.entries()) Object.assign(row[i]!, place);
  }
}
