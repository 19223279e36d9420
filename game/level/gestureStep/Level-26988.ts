import { ErrandLevelBase } from './ErrandLevelBase.ts';
import type scene from './Level-26988.scene.ts';

/** Things that lie about at home on the left become a court on the right. */
export default class Level26988 extends ErrandLevelBase<typeof scene> {
  protected override readonly boxes = {
    click1: { brings: ['guizi', 'move1'] },
    move1: { id: 1, onto: 'move10', does: () => this.change('nan', { hides: ['clothes'], shows: ['pao'] }) },
    USlide2: { swipe: 'up', brings: ['move2'] },
    move2: { id: 2, onto: 'move10', does: () => this.change('nan', { shows: ['mian'] }) },
    move3: { id: 3, onto: 'move10', does: () => this.change('nan', { shows: ['yuxi'] }) },
    move4: { id: 4, onto: 'chao' },
    move5: { id: 5, onto: 'chao' },
    move6: { id: 6, onto: 'chao' },
    click7: { brings: ['openCarton', 'move7'] },
    move7: { id: 7, onto: 'chao' },
    longClick8: { hold: this.holdSeconds, hides: ['zzz'], brings: ['move8'] },
    move8: { id: 8, onto: 'chao' },
    move9: { id: 9, onto: 'chao' },
    move10: {
      uses: [
        { id: 10, onto: 'long', stays: true, does: () => this.#sitDown() },
        { id: 20, onto: 'long', stays: true, does: () => this.putBack('move10') },
      ],
    },
  } as const;

  #sitDown() {
    this.moveHome(this.at('move10'), { x: 250, y: -185 });
  }

  protected override async opening() {
    await this.speak('10001', '10002');
  }
}
