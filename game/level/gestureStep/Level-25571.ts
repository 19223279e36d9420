import type { LineName } from '../../common/scene.ts';
import { GestureStoryLevelBase } from './GestureStoryLevelBase.ts';
import type scene from './Level-25571.scene.ts';

const AWAY = 850;
const HER_HAND = { x: 270, y: -110 } as const;
type Child = 'hai1' | 'hai2' | 'hai3';

/** Time passes on both sides, and money comes only to the one who didn't wait for it. */
export default class Level25571 extends GestureStoryLevelBase<typeof scene> {
  protected override readonly boxes = {
    move1: { onto: 'fuwuyuan', id: 1, does: () => this.#chooseAgain() },
    move2: this.#waits('kongdeng'),
    move3: this.#waits('cajian'),
    move4: this.#waits('baigan'),
    move5: this.#learns('hanchuang'),
    move6: this.#learns('shuati'),
    move7: this.#learns('tuotang'),
    move8: {
      onto: 'right',
      id: 8,
      hides: ['right4'],
      brings: ['right5', 'hai1', 'hai2', 'hai3'],
      afterwards: () => this.#share(),
    },
    move9: this.#money(9, 'hai1', { hai2: 'hand', hai3: 'cane' }),
    move10: this.#money(10, 'hai2', { hai1: 'leg', hai3: 'cane' }),
    move11: this.#money(11, 'hai3', { hai1: 'screw', hai2: 'screw' }),
    moveJie: { onto: 'right', id: 12, after: [7, 8, 11, 10, 9], sound: 'e1' },
  } as const;

  /** Ten years of the elder one. Each kind of time sounds like her mop, and isn't about it. */
  #waits(says: LineName<typeof scene>) {
    const next = { onto: 'left', says, sound: 'e2', afterwards: () => this.#grow() } as const;
    return [
      { id: 2, hides: ['left1'], brings: ['left2'], ...next },
      { id: 3, hides: ['left2'], brings: ['left4'], ...next },
      { id: 4, hides: ['left4'], brings: ['moveJie'], ...next },
    ] as const;
  }
  /** And of the younger one. */
  #learns(says: LineName<typeof scene>) {
    const next = { onto: 'right', says, sound: 'e2', afterwards: () => this.#grow() } as const;
    return [
      { id: 5, hides: ['right1'], brings: ['right2'], ...next },
      { id: 6, ...next },
      { id: 7, ...next, afterwards: () => this.#graduate() },
    ] as const;
  }
  #graduate(): Promise<void> {
    this.hide('right2');
    this.show('right4');
    return this.#grow();
  }

  /** Each sum is just enough for one of them, and the others say why it isn't theirs. */
  #money(id: number, child: Child, others: { readonly [other in Child]?: LineName<typeof scene> }) {
    const right = {
      onto: child,
      id,
      sound: 'e3',
      does: () => void this.playAnimation(child, 'you'),
      afterwards: () => this.#remember(),
    } as const;
    const wrong = Object.entries(others).map(
      ([other, says]) => ({ onto: other as Child, says, returns: true }) as const,
    );
    return [right, ...wrong];
  }

  /** When both have lived so long, the younger one has something to give. */
  async #grow(): Promise<void> {
    if ([2, 3, 4, 5, 6, 7].some(step => !this.completed.has(step))) return;
    await this.speak('pay');
    this.hide('list');
    this.show('move8');
  }

  /** When the children have what they need, there is still somebody who cries. */
  #remember(): void {
    if ([9, 10, 11].every(step => this.completed.has(step))) this.speak('call');
  }

  /** The money comes out of her hand. */
  async #share(): Promise<void> {
    const sums = ['move9', 'move10', 'move11'] as const;
    const flights = sums.map(sum => {
      const { x, y } = this.at(sum).position;
      this.at(sum).position = HER_HAND;
      this.show(sum);
      return this.glide(sum, { x, y }, 0.8);
    });
    await Promise.all(flights);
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
