import type scene from './Level-26245.scene.ts';
import { SortingLevelBase } from './SortingLevelBase.ts';

/** The last thing is the trap: a skipping rope is for whoever doesn't want to fetch her dinner. */
export default class Level26245 extends SortingLevelBase<typeof scene> {
  protected override readonly shuffledBelow = 13;
  protected override readonly faultCut = 14;

  protected override readonly reactions = {
    1: { left: { hides: ['nv1lian3'] } },
    2: { right: { shows: ['nv2kouhong', 'nv2zhuang'] } },
    3: { left: { shows: ['nv1yanjing'] }, right: { throws: true } },
    6: { right: { shows: ['nv2toufa2'], hides: ['hair'] } },
    7: {
      left: { shows: ['nv1yundongfu1', 'nv1toufa2'], hides: ['clothes', 'hair'] },
      right: { tries: { shows: ['nv2yundongfu'], hides: ['clothes', 'nv2qunzi1'] } },
    },
    8: {
      left: { tries: { shows: ['nv1qunzi2'], hides: ['clothes', 'nv1yundongfu1'] } },
      right: { shows: ['nv2qunzi1'], hides: ['clothes'] },
    },
    9: { left: { shows: ['nv1lian1'], hides: ['face'] }, right: { throws: true } },
    10: { left: { throws: true }, right: { shows: ['nv2youzi'] } },
    14: { right: { shows: ['nv2doudou'] } },
    16: { left: { act: 'tiao' }, right: { act: 'xiao' } },
  } as const;

  protected async startGame() {
    await this.speak('101');
    this.glide('spine1', { x: 650 });
    await this.glide('spine2', { x: 700 });
    this.show('spine3');
    await this.speak('102');
    await this.playAnimation('spine3', 'daiji2', false);
    await this.#swapLooks();
    this.playAnimation('spine3', 'daiji3');
    await this.speak('1');
    await this.playAnimation('spine3', 'daiji4', false);
    this.map1To2('2');
  }

  async #swapLooks() {
    this.show('magic');
    this.playLevelSound('magic');
    await this.wait(0.5);
    for (const slot of ['hair', 'clothes', 'doudou'] as const) this.change('spine3', { hides: [slot] });
    for (const slot of ['lian', 'nv3yifu2'] as const) this.change('spine3', { shows: [slot] });
    this.change('sleeper', { hides: ['hair'] });
    this.change('sleeper', { shows: ['lian'] });
    this.hide('magic');
  }

  /** She has tried everything, and the other one gets the crown. */
  protected async loseAnim() {
    await this.cut('map2', 'map3', () => {
      this.enter('leftSpine1', 'map3', [-146, -383]);
      this.enter('rightSpine1', 'map3', [219, -484]);
      this.playAnimation('leftSpine1', 'ku');
      this.playAnimation('rightSpine1', 'xiao');
    });
    await this.speak('10001', '10002');
  }

  protected async winAnim() {
    await this.cut('map2', 'map4', () => {
      this.enter('leftSpine1', 'map4', [-12, -262]);
      for (const slot of ['nv1yundongfu1', 'nv1toufa2', 'nv1yanjing'] as const)
        this.change('leftSpine1', { hides: [slot] });
      for (const slot of ['nv1yifu1', 'nv1toufa1'] as const) this.change('leftSpine1', { shows: [slot] });
    });
    await this.speak('10003', '10004', '10005');
    this.suc();
  }
}
