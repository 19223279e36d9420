/*
 * Dresses up one figure, nv1, through a table of boxes, framed by an introduction over three maps
 * and by two endings. Each box ties an item to a step id or a gesture, and some of them swap
 * layers of nv1. Those layers are the shared state: maojin puts on shui, step 5 of fu takes it
 * away again, and the losing end brings back dirty.
 */
import { ErrandLevelBase } from './ErrandLevelBase.ts';
import type scene from './Level-27148.scene.ts';

/** One charm changes nine things. A face has to be washed before it is made up. */
export default class Level27148 extends ErrandLevelBase<typeof scene> {
  /**
   * Ids 5 and 21 both aim at lian, and 2 and 22 both at pen, so the target alone does not tell
   * which step a drop of fu means.
   */
  protected override readonly boxes = {
    maojin: { id: 1, onto: 'nv1', does: () => this.change('nv1', { hides: ['dirty'], shows: ['shui'] }) },
    fu: this.tool(
      'fu',
      {
        2: 'pen',
        3: 'chuang',
        5: 'lian',
        4: 'toufa',
        6: 'yifu',
        7: 'benzi',
        8: 'nannv',
        9: 'linzi',
        11: 'men',
        21: 'lian',
        22: 'pen',
      },
      {
        4: () => this.change('nv1', { hides: ['hair'], shows: ['toufa2'] }),
        5: () => this.change('nv1', { hides: ['shui'], shows: ['huazhuang'] }),
        6: () => this.change('nv1', { hides: ['clothes'], shows: ['yifu1'] }),
      },
    ),
    longClick7: { hold: this.holdSeconds, brings: ['chouti', 'benzi'] },
    LSlide8: { swipe: 'left', brings: ['linzi', 'nannv'] },
    bianzi: { id: 10, onto: 'nv1', does: () => this.change('nv1', { shows: ['bian'] }) },
  } as const;

  protected override async opening() {
    this.playLevelSound('bgm1', true);
    await this.speak('10001', '10002');
    this.stopLevelSound('bgm1');
    await this.#goOn('map1', 'map2');
    await this.glide('cj2_nv2', { x: 165 }, 0.5);
    await this.speak('10003', '10004');
    await this.glide('cj2_nv2', { x: 535 }, 0.5);
    this.playLevelSound('bgm2', true);
    await this.#goOn('map2', 'map3');
    this.playLevelSound('knock');
    await this.speak('10005', '10006');
    this.show('gui');
    await this.speak('10009');
    this.show('map3Money');
  }

  /**
   * Both changes sit in one callback, so the old map goes and the new one comes in the same
   * moment.
   */
  #goOn(from: 'map1' | 'map2', to: 'map2' | 'map3') {
    return this.changeScene(() => {
      this.hide(from);
      this.show(to);
    });
  }

  protected override async winAnim() {
    this.show('cj3_apo');
    await this.speak('win', '10008', 'win2');
    // Called only after the three lines have been awaited, so the level does not end while they
    // are spoken.
    this.suc();
  }
  protected override loseAnim() {
    this.show('cj3_apo');
    this.change('nv1', { shows: ['dirty'] }); // it comes through the make-up
    return this.speak('lose');
  }
}
