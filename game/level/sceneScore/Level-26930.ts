import { tween } from '../../../engine/tween.ts';
import type { NodeName, SlotsOf } from '../../common/scene.ts';
import type { Use } from '../../stagecraft/uses.ts';
import type scene from './Level-26930.scene.ts';
import { SceneScoreLevelBase } from './SceneScoreLevelBase.ts';

type Scene = typeof scene;
/** Visitors must be made to look the part first. */
const WANTED = 3;
const LAST = 4;
const UNREADY = 13;
const POSTERS = ['da1', 'da2', 'da3', 'da4'] as const;
/** From one floor to the next, and as far as she goes aside. */
const [STOREY, ASIDE] = [1050, 500];

export default class Level26930 extends SceneScoreLevelBase<Scene> {
  /** Somebody has got more than the poster shows. */
  protected adorned = false;

  protected override readonly boxes = {
    chuangdan: { id: 1, onto: 'npc1', does: () => this.change('npc1', { hides: ['clothes'], shows: ['nan2yifu'] }) },
    cloth_cabinet_box: { doubleTap: 'gui', brings: ['cloth_cabinet', 'chuangdan'] },
    window_box: { doubleTap: 'chuang', brings: ['window_open', 'window_mask'] },
    window_mask: { id: 2, onto: 'npc1', does: () => this.change('npc1', { shows: ['nan2maozi'] }) },
    belt: {
      id: 3,
      onto: 'npc1',
      does: () => this.change('npc1', { shows: ['nan2shetou'] }),
      lifted: () => this.change('nv', { hides: ['pidai'] }),
      putBack: () => this.change('nv', { shows: ['pidai'] }),
    },
    mojing: { onto: 'npc1', does: () => this.#adorn('npc1', 'mojing') },
    cabinet1: { swipe: 'down', brings: ['axe'] },
    axe: { onto: 'cabinet_cover', brings: ['cloth_blue'], hides: ['cabinet_cover'] },
    cloth_blue: { id: 4, onto: 'npc2', does: () => this.change('npc2', { hides: ['clothes'], shows: ['nanyifu'] }) },
    npc2_hand: {
      id: 5,
      swipe: 'up',
      when: () => this.isDone(4),
      does: () => void this.playAnimation('npc2', 'nanshenshou'),
    },
    biantiao: { id: 6, onto: 'npc2', does: () => this.change('npc2', { shows: ['nantou2'] }) },
    qiu: { onto: 'npc2', does: () => this.#adorn('npc2', 'qiu') },
    chouti1: { swipe: 'down', brings: ['chouti2', 'scissors'] },
    scissors: { onto: 'deng', brings: ['deng2', 'dengzhao'], hides: ['deng'] },
    dengzhao: { id: 7, onto: 'npc3', does: () => this.change('npc3', { shows: ['maozi'] }) },
    luobo: { id: 8, onto: 'npc3', does: () => this.change('npc3', { shows: ['mianju'] }) },
    saoba: { id: 9, onto: 'npc3', does: () => this.change('npc3', { shows: ['gunzi'] }) },
    xiong: { onto: 'npc3', does: () => this.#adorn('npc3', 'xiong') },
    jingzi: { id: 10, onto: 'npc4' },
    tv4: { id: 11, doubleTap: 'tv', stays: true, brings: ['pc_ghost'] },
    switch_on: {
      id: 12,
      swipe: 'down',
      when: () => this.isDone(11),
      brings: ['switch_off'],
      does: () => this.#darken(),
    },
    poster1: { tap: 15, stays: true, does: () => this.#enlarge('da1') },
    poster2: { tap: 15, stays: true, does: () => this.#enlarge('da2') },
    poster3: { tap: 15, stays: true, does: () => this.#enlarge('da3') },
    poster4: { tap: 15, stays: true, does: () => this.#enlarge('da4') },
    da1: { tap: 15 },
    da2: { tap: 15 },
    da3: { tap: 15 },
    da4: { tap: 15 },
    btnOpenDoor: {
      uses: [
        { when: () => this.#isReady, stays: true, does: () => this.#check() },
        { id: UNREADY, stays: true, does: () => this.#openTooEarly() },
      ],
    },
  } as const;

  protected override initLevelNode() {
    this.at('nv').x -= ASIDE;
  }
  protected override opening() {
    this.#comeIn();
    return super.opening();
  }

  async #comeIn() {
    const nv = this.at('nv');
    nv.scaleX = Math.abs(nv.scaleX);
    this.playAnimation('nv', 'zou');
    await this.glide('nv', { x: nv.x + ASIDE }, 0.5);
    this.playAnimation('nv', 'animation');
  }
  async #goOut() {
    const nv = this.at('nv');
    nv.scaleX = -Math.abs(nv.scaleX);
    this.playAnimation('nv', 'zou');
    await this.glide('nv', { x: nv.x - ASIDE }, 0.5);
  }

  /** The poster comes near. */
  #enlarge(poster: 'da1' | 'da2' | 'da3' | 'da4'): Promise<void> {
    for (const bubble of this.named('talk').children) bubble.active = false;
    const { scale } = this.at(poster);
    this.at(poster).scale = 0;
    this.show(poster);
    return tween(this.at(poster)).to(0.2, { scale }).start().done();
  }

  /** It isn't on the poster, and one thing too many. */
  #adorn<Who extends 'npc1' | 'npc2' | 'npc3'>(who: Who, slot: SlotsOf<Scene, Who>) {
    this.change(who, { shows: [slot] });
    this.adorned = true;
    this.tellMistake(this.row(UNREADY)!.errorTips!);
    this.tell(slot);
  }

  #darken() {
    this.show('yewan');
    this.change('npc4', { shows: ['guang'] });
  }

  get #poster() {
    return POSTERS.map(name => this.at(name)).find(({ live }) => live);
  }
  /** Nobody behind an open poster gets anything. */
  protected override allows(use: Use<NodeName<Scene>>): boolean {
    return super.allows(use) && !(use.onto && this.#poster);
  }

  /** When a visitor is ready, only the bell is left. Posters that hang before everything go first. */
  protected override get extraTip() {
    if (this.#poster) return { thing: this.#poster, gesture: 'tap', tip: '点击收起海报' } as const;
    return this.#isReady
      ? ({ thing: this.at('btnOpenDoor'), gesture: 'tap', tip: '点击开门按钮' } as const)
      : undefined;
  }

  get #isReady(): boolean {
    return !this.adorned && this.completed.size === this.sceneIndex * WANTED;
  }

  /** The visitor frightens her, and that is what she pays for. No open poster hides it. */
  async #check() {
    this.hide(...POSTERS);
    const visitor = `npc${this.sceneIndex}` as 'npc1';
    this.hide(`boli${this.sceneIndex}` as 'boli1');
    this.playAnimation(visitor, 'xia');
    this.playAnimation('nv', 'haipa');
    if (this.sceneIndex === LAST) return this.finish();
    await this.tell(`pass${this.sceneIndex}`);
    this.state = 'init';
    await this.#goOut();
    await this.comeDown(STOREY);
    await this.wait(0.5);
    await this.#comeIn();
    this.state = 'waitTouch';
    this.tell(`scene${this.sceneIndex}`);
  }

  #openTooEarly() {
    this.hide(...POSTERS);
    this.hide(`boli${this.sceneIndex}` as 'boli1');
    this.playAnimation('nv', 'xianqi');
  }

  /** The last one has to be let in as well. */
  protected override checkWin() {}
  protected override get isComplete() {
    return false;
  }

  /** Nobody likes the fourth one to be turned down. */
  protected override async loseAnim() {
    if (this.sceneIndex !== LAST) return;
    this.hide('nv', 'npc4');
    this.show('endView');
    await this.tell('lose4');
  }

  protected override async winAnim() {
    await this.tell('win');
    this.playAnimation('nv', 'yun');
    await this.tell('win2');
    this.suc();
  }
}
