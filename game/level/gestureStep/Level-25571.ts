import { GestureStoryLevelBase } from './GestureStoryLevelBase.ts';
import type scene from './Level-25571.scene.ts';

const AWAY = 850;

/** Time passes on both sides, and money comes only to the one who didn't wait for it. */
export default class Level25571 extends GestureStoryLevelBase<typeof scene> {
  protected override readonly boxes = {
    move1: { onto: 'fuwuyuan', id: 1, does: () => this.#chooseAgain() },
    move2: this.#time(),
    move3: this.#time(),
    move4: this.#time(),
    move5: this.#time(),
    move6: this.#time(),
    move7: this.#time(),
    move8: {
      onto: 'right',
      id: 8,
      hides: ['right4'],
      brings: ['right5', 'hai1', 'hai2', 'hai3'],
      afterwards: () => this.#share(),
    },
    move9: this.#money(),
    move10: this.#money(),
    move11: this.#money(),
    moveJie: { onto: 'right', id: 12, after: [11, 10, 9], sound: 'e1' },
  } as const;

  /** Ten years for either of them. */
  #time() {
    const next = { sound: 'e2', afterwards: () => this.#grow() } as const;
    return [
      { onto: 'left', id: 2, hides: ['left1'], brings: ['left2'], ...next },
      { onto: 'left', id: 3, hides: ['left2'], brings: ['left4'], ...next },
      { onto: 'left', id: 4, hides: ['left4'], brings: ['moveJie'], ...next },
      { onto: 'right', id: 5, hides: ['right1'], brings: ['right2'], ...next },
      { onto: 'right', id: 6, hides: ['right2'], brings: ['right4'], ...next },
      { onto: 'right', id: 7, ...next },
    ] as const;
  }

  #money() {
    const glad = { sound: 'e3', afterwards: () => this.#remember() } as const;
    return [
      { onto: 'hai1', id: 9, ...glad, does: () => void this.playAnimation('hai1', 'you') },
      { onto: 'hai2', id: 10, ...glad, does: () => void this.playAnimation('hai2', 'you') },
      { onto: 'hai3', id: 11, ...glad, does: () => void this.playAnimation('hai3', 'you') },
    ] as const;
  }

  /** When both have lived so long, the younger one has something to give. */
  #grow(): void {
    if ([2, 3, 4, 5, 6, 7].some(step => !this.completed.has(step))) return;
    this.hide('list');
    this.show('move8');
  }

  /** When the children have what they need, there is still somebody who cries. */
  #remember(): void {
    if ([9, 10, 11].every(step => this.completed.has(step))) this.speak('call');
  }

  #share(): void {
    this.show('move9', 'move10', 'move11');
  }

  /** The wish over the cake, and the day on which two pairs of parents came. */
  async #chooseAgain(): Promise<void> {
    await this.speak('wish');
    this.playLevelSound('e1');
    await this.cut('scene1', 'scene2', () => {}, '二十年前');
    this.speak('101');
    await this.glide('cj2_jiejie', { x: -200 }, 1);
    await this.wait(2.5);
    this.glide('cj2_jiejie', { x: -200 - AWAY }, 1);
    await this.glide('cj2_qiongfumu', { x: -AWAY }, 1);
    this.speak('103');
    await this.glide('cj2_meimei', { x: 180 }, 1);
    await this.wait(1);
    this.glide('cj2_meimei', { x: 180 + AWAY }, 1);
    await this.glide('cj2_fufumu', { x: AWAY }, 1);
    await this.cut('scene2', 'scene3', () => this.show('list'));
    await this.speak('102');
  }

  /** They are together, and nobody has more to say: the mark comes after two seconds. */
  protected override winAnim(): Promise<void> {
    return this.suc(1);
  }
}
