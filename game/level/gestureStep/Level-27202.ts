import { ErrandLevelBase } from './ErrandLevelBase.ts';
import type scene from './Level-27202.scene.ts';

const CLOSED = 198;
const OPEN = 575;

/** The curtain closes, and somebody else has the bed. */
export default class Level27202 extends ErrandLevelBase<typeof scene> {
  protected override readonly boxes = {
    click101: { id: 1 },
    move102: { id: 2, onto: 'move103', does: () => this.show('move1033') },
    move1033: {
      uses: [
        { id: 3, onto: 'areaRole' },
        { id: 21, onto: 'areaRole', stays: true, does: () => this.putBack('move1033') },
      ],
    },
    move201: { id: 5, onto: 'areaRole', does: () => this.show('move2011') },
    longClick202: { hold: 1, does: () => this.show('move202') },
    move202: { id: 6, onto: 'move2011', does: () => this.#tie() },
    move203: { id: 7, onto: 'areaRole' },
    move301: { id: 10, onto: 'areaRole' },
    longClick302: { id: 11, hold: 1 },
    LSlide303: { id: 12, swipe: 'left' },
  } as const;

  #tie() {
    this.hide('move2011');
    this.show('move203');
  }

  protected override async opening() {
    await this.speak('start');
    await this.#draw(OPEN);
    await this.speak('start2');
  }

  async #draw(to: number) {
    this.glide('lianL', { x: -to }, 0.4);
    await this.glide('lianR', { x: to }, 0.4);
  }

  protected override async changeScene(change: () => void) {
    await this.#draw(CLOSED);
    change();
    this.hide('ren1', 'ren2', 'ren3', 'after_1');
    this.show(`ren${this.curStep as 1 | 2 | 3}`);
    await this.wait(0.3);
    await this.#draw(OPEN);
  }
}
