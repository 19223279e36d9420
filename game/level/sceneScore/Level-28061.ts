/*
 * Declares which gesture works each thing in a make-over level; the cabinet, broom and door answer
 * only while curStep is 6.
 */
import type scene from './Level-28061.scene.ts';
import { MakeOverLevelBase } from './MakeOverLevelBase.ts';

const ROOM = 6;
const NOTES = ['qian1', 'qian2', 'qian3', 'qian4'] as const;

/** First she, then the flat: what is broken takes a banknote each. */
export default class Level28061 extends MakeOverLevelBase<typeof scene> {
  /**
   * One rule shared by all four notes. It stands above boxes because fields are set in order, and
   * this.pays would otherwise still be undefined there.
   */
  protected readonly pays = {
    uses: [
      { id: 7, onto: 'po7' },
      { id: 8, onto: 'po8' },
      { id: 9, onto: 'po9' },
      { id: 10, onto: 'po10' },
    ],
  } as const;

  protected override readonly boxes = {
    beizi: { id: 1, swipe: 'down' },
    huasa: { id: 2, onto: 'nv' },
    guizi: { doubleTap: 'gui', when: () => this.curStep === ROOM, does: () => this.show(...NOTES) },
    saoba: { id: 11, onto: 'laji', when: () => this.curStep === ROOM },
    qian1: this.pays,
    qian2: this.pays,
    qian3: this.pays,
    qian4: this.pays,
    men: { id: 6, tap: 30, when: () => this.curStep === ROOM },
  } as const;
}
