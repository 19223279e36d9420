import { ErrandLevelBase } from './ErrandLevelBase.ts';
import type scene from './Level-26796.scene.ts';

const [HAIRBAND, SHOES, TEA, HELMET] = [2, 4, 10, 11];
const CHANGES = Array.from({ length: 14 }, (_, i) => i + 1);
const MAPS = ['map1', 'map2', 'map3'] as const;

/** Ten things are hers, and four go into his box. What she looks like when she leaves, he sees. */
export default class Level26796 extends ErrandLevelBase<typeof scene> {
  protected override readonly boxes = { maozi: this.#onHer('maozi'), erji: this.#onHer('erji') } as const;

  /** In the mirror she sees what is wrong with it. */
  protected override sayStep(id: number) {
    if (id === TEA) return this.#drink();
    return id === HAIRBAND && !this.isDone(HELMET) ? this.tell('squeezed') : super.sayStep(id);
  }

  /** The door stands open all the time, and is spoken of when nothing else is left. */
  protected override wishNow() {
    return super.wishNow().filter(wish => wish !== 'wish_15' || this.isDone(...CHANGES));
  }

  /** Then the cup no longer hides her mouth. */
  async #drink() {
    await this.tell(`${TEA}`);
    this.playAnimation('nv', 'hele');
    await this.tell(...this.wishNow());
  }

  #onHer(thing: 'maozi' | 'erji') {
    return {
      uses: [],
      lifted: () => this.change('nv', { hides: [thing] }),
      putBack: () => this.change('nv', { shows: [thing] }),
    } as const;
  }

  protected override async opening() {
    await this.speak('10001');
    await this.glide('nv_cuowu', { x: -490 }, 0.5);
    await this.#goTo('map2');
    await this.glide('nv_jingzi', { x: 0 }, 0.5);
    await this.speak('10002');
    await this.#goTo('map3');
  }

  #goTo(map: (typeof MAPS)[number], change = () => {}) {
    return this.changeScene(() => {
      this.hide(...MAPS);
      this.show(map);
      change();
    });
  }

  protected override async finish() {
    await this.#goTo('map1', () => {
      this.hide('nv_cuowu');
      this.at('nv').setParent(this.at('map1'));
      this.at('nv').position = { x: -215, y: -420 };
      if (this.isDone(SHOES)) this.at('nv').scale = 1.1; // on heels she is taller than he is
    });
    return super.finish();
  }

  protected override async winAnim() {
    await this.speak('win', '10004', 'win2');
    this.suc();
  }
  protected override loseAnim() {
    return this.speak('10003');
  }
}
