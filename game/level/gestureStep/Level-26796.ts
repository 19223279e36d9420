import type { SlotsOf } from '../../common/scene.ts';
import { ErrandLevelBase } from './ErrandLevelBase.ts';
import type scene from './Level-26796.scene.ts';

type Look = SlotsOf<typeof scene, 'nv'>;

/** Ten things are hers, and four go into his box. What she looks like in the end, he sees. */
export default class Level26796 extends ErrandLevelBase<typeof scene> {
  protected override readonly boxes = {
    shuzi: this.#wears(1, 'toufa', 'hair'),
    fadai: this.#wears(2, 'fadai'),
    qunzi: this.#wears(3, 'qunzi', 'clothes'),
    xie: this.#wears(4, 'xie', 'shoes'),
    kouhong: this.#wears(5, 'kouhong'),
    saihong: this.#wears(6, 'saihong'),
    erhuan: this.#wears(7, 'erhuan'),
    xianglian: this.#wears(8, 'xianglian'),
    baobao: this.#wears(9, 'baobao'),
    naicha: this.#wears(10, 'naicha'),
    maozi: {
      id: 11,
      onto: 'xiangzi',
      lifted: () => this.updataSlot('nv', 'maozi', 0),
      putBack: () => this.updataSlot('nv', 'maozi', 1),
    },
    erji: {
      id: 12,
      onto: 'xiangzi',
      lifted: () => this.updataSlot('nv', 'erji', 0),
      putBack: () => this.updataSlot('nv', 'erji', 1),
    },
    youxiji: { id: 13, onto: 'xiangzi' },
    wazi: {
      uses: [
        { id: 14, onto: 'xiangzi' },
        { id: 21, onto: 'nv', stays: true, does: () => this.putBack('wazi') },
      ],
    },
  } as const;

  #wears(id: number, shows: Look, hides?: Look) {
    const does = () => this.change('nv', { shows: [shows], hides: hides ? [hides] : [] });
    return { id, onto: 'nv', does } as const;
  }

  protected override initNode() {
    super.initNode();
    this.shuffle('shuzi', 'fadai', 'qunzi', 'xie', 'kouhong', 'saihong', 'erhuan', 'xianglian', 'baobao', 'naicha');
  }

  protected override async opening() {
    await this.speak('10001');
    await this.changeScene(() => this.#goTo('map3'));
    await this.speak('10002');
  }

  #goTo(map: 'map1' | 'map3') {
    this.hide('map1', 'map3');
    this.show(map);
  }

  protected override async winAnim() {
    await this.changeScene(() => {
      this.#goTo('map1');
      this.hide('nv_cuowu');
      this.at('nv').setParent(this.at('map1'));
      this.at('nv').position = { x: -215, y: -420 };
    });
    await super.winAnim();
  }
}
