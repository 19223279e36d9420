import type scene from './Level-26930.scene.ts';
import { SceneScoreLevelBase } from './SceneScoreLevelBase.ts';

type Scene = typeof scene;
/** Whoever comes in must be made to look the part first. */
const WANTED = 3;
const LAST = 4;
const UNREADY = 13;

export default class Level26930 extends SceneScoreLevelBase<Scene> {
  protected override readonly talkLocks = false;

  protected override readonly boxes = {
    chuangdan: { id: 1, onto: 'npc1', does: () => this.change('npc1', { hides: ['clothes'], shows: ['nan2yifu'] }) },
    zhi: { id: 2, onto: 'npc1', does: () => this.change('npc1', { shows: ['nan2maozi'] }) },
    lingdai: { id: 3, onto: 'npc1', does: () => this.change('npc1', { shows: ['nan2shetou'] }) },
    cloth_blue: { id: 4, onto: 'npc2', does: () => this.change('npc2', { hides: ['clothes'], shows: ['nanyifu'] }) },
    npc2_hand: {
      id: 5,
      swipe: 'up',
      when: () => this.isDone(4),
      does: () => void this.playAnimation('npc2', 'nanshenshou'),
    },
    biantiao: { id: 6, onto: 'npc2', does: () => this.change('npc2', { shows: ['nantou2'] }) },
    dengzhao: { id: 7, onto: 'npc3', does: () => this.change('npc3', { shows: ['maozi'] }) },
    luobo: { id: 8, onto: 'npc3', does: () => this.change('npc3', { shows: ['mianju'] }) },
    saoba: { id: 9, onto: 'npc3', does: () => this.change('npc3', { shows: ['gunzi'] }) },
    jingzi: { id: 10, onto: 'npc4' },
    cha: { id: 11, onto: 'npc4' },
    switch_on: { id: 12, swipe: 'down', does: () => this.#darken() },
    btnOpenDoor: {
      uses: [
        { when: () => this.#isReady, stays: true, does: () => this.#check() },
        { id: UNREADY, stays: true, does: () => void this.playAnimation('nv', 'xianqi') },
      ],
    },
  } as const;

  #darken() {
    this.change('npc4', { shows: ['guang'] });
  }

  get #isReady(): boolean {
    return this.completed.size === this.sceneIndex * WANTED;
  }

  /** The visitor frightens her, and that is what she pays for. */
  async #check() {
    const visitor = `npc${this.sceneIndex}` as 'npc1';
    this.hide('boli');
    this.playAnimation(visitor, 'xia');
    this.playAnimation('nv', 'haipa');
    if (this.sceneIndex === LAST) return this.#end();
    await this.tell(`pass${this.sceneIndex}`);
    await this.goTo(this.sceneIndex + 1);
    this.show('boli');
    this.playAnimation('nv', 'animation');
    this.tell(`scene${this.sceneIndex}`);
  }

  /** The last one has to be let in as well. */
  protected override checkWin() {}

  async #end() {
    this.state = 'over';
    await this.tell('win');
    this.playAnimation('nv', 'yun');
    await this.tell('win2');
    this.suc();
  }
}
