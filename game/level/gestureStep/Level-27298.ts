/*
 * Lets one kind of card change ten things in a palace room, and two carried things finish steps 9
 * and 10. The opening leads from the bedroom to the palace and reveals the cards last, so nothing
 * can be changed before. Step 1 brings the standing heroine, and its completion opens the way to
 * window, curtain and drawer.
 */
import { ErrandLevelBase } from './ErrandLevelBase.ts';
import type scene from './Level-27298.scene.ts';

const DOOR = { x: 310, y: -225 } as const;

/** Once she is out of bed, everything may be changed in any order, and the door last. */
export default class Level27298 extends ErrandLevelBase<typeof scene> {
  protected override readonly boxes = {
    cards: {
      uses: [
        { id: 1, onto: 'area1', brings: ['nv', 'area2', 'area3'] },
        { id: 2, onto: 'area2', does: () => this.change('nv', { shows: ['nvtou2'], hides: ['hair'] }) },
        { id: 3, onto: 'area3', does: () => this.change('nv', { shows: ['nvshenti2'], hides: ['clothes'] }) },
        { id: 4, onto: 'area4' },
        { id: 5, onto: 'area5' },
        { id: 6, onto: 'area6' },
        { id: 7, onto: 'area7' },
        { id: 8, onto: 'area8' },
        { onto: 'area10', hides: ['area10'], brings: ['fenhe'] },
        { id: 11, onto: 'area11', brings: ['huangdi'] },
      ],
    },
    LSlide8: { swipe: 'left', when: () => this.#isUp, brings: ['area8'] },
    RSlide9: { swipe: 'right', when: () => this.#isUp, brings: ['move9'] },
    move9: { id: 9, onto: 'area2', does: () => this.change('nv', { shows: ['nvtouguan'] }) },
    longClick10: { hold: this.holdSeconds, when: () => this.#isUp, hides: ['taizi'], brings: ['kaitai', 'area10'] },
    fenhe: { id: 10, onto: 'nv', does: () => this.change('nv', { shows: ['nvzhuang'] }) },
  } as const;

  /**
   * The boxes ask this through functions, so the answer is the one at the time of the gesture and
   * not at construction.
   */
  get #isUp() {
    return this.completed.has(1);
  }

  protected override async opening() {
    await this.speak('10001', '10002');
    this.playLevelSound('magic');
    await this.playAnimation('duzhe', 'yun', false);
    // The visit starts only after this, as it plays in the room that takes the place of map1.
    await this.changeScene(() => this.hide('map1'));
    await this.#visit();
    await this.speak('10004');
    this.show('cards');
  }

  /** The eunuch brings somebody to help her dress. */
  async #visit() {
    // The door has to stay open until both visitors are out, which is why both walks are awaited
    // before it closes.
    this.#open(true);
    await Promise.all([this.comeIn('taijian', DOOR), this.comeIn('ren3', DOOR)]);
    await this.speak('10003');
    await Promise.all([this.goOut('taijian', DOOR), this.goOut('ren3', DOOR)]);
    this.#open(false);
  }
  /**
   * Sets both pictures at once, so exactly one door is active.
   */
  #open(isOpen: boolean) {
    this.at('after_11').active = isOpen;
    this.at('before_11').active = !isOpen;
  }

  protected override async winAnim() {
    await this.speak('win', '10005', '10006', '10007', '10008', '10009');
    this.suc();
  }
}
