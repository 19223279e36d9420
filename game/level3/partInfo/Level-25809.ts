import type { Point } from '../../../engine/geometry.ts';
import type { Node } from '../../../engine/node.ts';
import type { Gesture } from '../../stagecraft/gestures.ts';
import { isAt } from '../../stagecraft/shapes.ts';
import type scene from './Level-25809.scene.ts';
import { PartInfoLevelBase } from './PartInfoLevelBase.ts';

const ROPE = 1;
/** The muscle that the barbell brings to light. */
const BARBELL = 9;

/** He has to get thin first. Then whatever looks like a muscle sticks to him, and whoever wore it is ashamed. */
export default class Level25809 extends PartInfoLevelBase<typeof scene> {
  protected override readonly talksOn = true;

  protected override readonly uncounted = [ROPE];

  protected override readonly boxes = {
    ropeBox: { id: ROPE, onto: 'mainNode' },
    muscle2Box: {
      ...this.#sticks(2),
      lifted: () => this.change('ren2Sk', { hides: ['ren2fuji', 'face'], shows: ['ren2biaoqing'] }),
      putBack: () => this.change('ren2Sk', { hides: ['ren2biaoqing'], shows: ['ren2fuji', 'face'] }),
    },
    muscle1Box: {
      ...this.#sticks(3),
      lifted: () => this.change('ren1Sk', { hides: ['ren1fuji', 'face'], shows: ['ren1biaoqing1'] }),
      putBack: () => this.change('ren1Sk', { hides: ['ren1biaoqing1'], shows: ['ren1fuji', 'face'] }),
    },
    muscle3Box: {
      ...this.#sticks(4),
      lifted: () => this.change('ren3Sk', { hides: ['ren3fuji'] }),
      putBack: () => this.change('ren3Sk', { shows: ['ren3fuji'] }),
    },
    chocolateBox: this.#sticks(5),
    canBox: {
      ...this.#sticks(6),
      lifted: () => this.change('ren2Sk', { hides: ['ren2fen'] }),
      putBack: () => this.change('ren2Sk', { shows: ['ren2fen'] }),
    },
    tian1Box: this.#sticks(7),
    tian2Box: this.#sticks(8),
    muscle5Box: {
      ...this.#sticks(9),
      lifted: () => this.change('ren5Sk', { hides: ['ren5fuji'] }),
      putBack: () => this.change('ren5Sk', { shows: ['ren5fuji'] }),
    },
    franchFryBox: {
      ...this.#sticks(10),
      lifted: () => this.change('snackShopSk', { hides: ['snackBucket'] }),
      putBack: () => this.change('snackShopSk', { shows: ['snackBucket'] }),
    },
    barbellBox: { onto: 'ren4Sk', ...this.#stuck(), hides: ['ren4Sk'], brings: ['ren5Sk', 'muscle5Box'] },
    ren1Box: { swipe: 'down', brings: ['muscle1Box'], does: () => void this.playAnimation('ren1Sk', 'animation') },
    calendar1Box: { swipe: 'up', makes: ['calendar2Box'], does: () => this.#tear('today') },
    calendar2Box: { swipe: 'up', makes: ['franchFryBox'], does: () => this.#openStall() },
  } as const;

  /** Nothing moves before he has skipped. */
  #stuck() {
    const isThin = () => this.completed.has(ROPE);
    return { when: isThin, follows: (by: Point) => (isThin() ? by : undefined) } as const;
  }
  #sticks<const N extends number>(id: N) {
    return { id, onto: 'itemMan', ...this.#stuck() } as const;
  }

  /** The step whose thing can't be moved yet, there. */
  #stuckAt(at: Point): number | undefined {
    if (this.completed.has(ROPE)) return undefined;
    const isStuck = (name: string, box: object) =>
      'follows' in box && this.named(name).live && isAt(at, this.named(name));
    const found = Object.entries(this.boxes).find(([name, box]) => isStuck(name, box));
    return found && ('id' in found[1] ? found[1].id : BARBELL);
  }
  /** No hand shows how to carry what doesn't move. */
  override gestureOn(thing: Node): Gesture | undefined {
    return this.#stuckAt(thing.worldMiddle) ? undefined : super.gestureOn(thing);
  }
  override refuse(thing: Node | undefined, at: Point): void {
    const part = thing?.name === 'ropeBox' ? undefined : this.#stuckAt(at);
    if (part) this.tellEarly(part, at, [ROPE]);
    else super.refuse(thing, at);
  }

  protected override async initSk() {
    this.state = 'waitTouch'; // touches are taken from the start
    this.playAnimation('ren1Sk', 'ren1shou2');
    await this.uncover();
    if (this.completed.size === 0) await this.speak('laughs');
  }

  protected override async partAnim(id: number) {
    if (id === ROPE) await this.#skip();
    else await super.partAnim(id);
  }

  async #skip() {
    this.playAnimation('mainSk', 'animation2');
    await this.wait(1.2);
    await this.#slim('mainSk', 'main2Sk');
    await this.wait(0.8);
    await this.#slim('main2Sk', 'main3Sk');
    this.show('calendar1Box', 'ren1Box');
    this.state = 'waitTouch';
    await this.speak('thin');
  }

  async #slim(from: 'mainSk' | 'main2Sk', to: 'main2Sk' | 'main3Sk') {
    this.show(to);
    this.at(to).opacity = 0;
    this.playFadeInAnim(to, 0.5);
    await this.playFadeOutAnim(from, 0.5);
  }

  async #tear(page: 'today' | 'tomorrow') {
    const { x, y } = this.at(page).position;
    this.glide(page, { x, y: y + 120 }, 0.4);
    await this.playFadeOutAnim(page, 0.4);
  }
  async #openStall() {
    await this.#tear('tomorrow');
    this.show('snackShopSk');
    await this.comesIn('snackShopSk');
    this.hide('calendar');
  }

  protected override async winAnim() {
    await this.speak('end', 'last');
    this.suc();
  }
}
