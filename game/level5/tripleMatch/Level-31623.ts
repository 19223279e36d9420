import type scene from './Level-31623.scene.ts';
import { TripleMatchLevelBase } from './TripleMatchLevelBase.ts';

/** What each kind puts on somebody, or into her hand. */
const WORN = {
  2: ['mainRole', 'hua'],
  8: ['mainRole', 'nainaishenti2'],
  9: ['yeye', 'yeyeshenti2'],
  14: ['yeye', 'yanjing'],
  16: ['mainRole', 'kouhong'],
  17: ['yeye', 'maozi'],
  19: ['mainRole', 'xianglian'],
} as const;
const [FLOWERS, DRESS, SUIT, BROCCOLI] = ['2', '8', '9', '11'];

/** Things that come in threes are lent for the photo, and two people above the shelf are dressed for it. */
export default class Level31623 extends TripleMatchLevelBase<typeof scene> {
  protected override readonly alike = [FLOWERS, BROCCOLI] as const;

  protected opening() {
    return this.speak('start', 'start2', 'start3', 'start4', 'start5');
  }

  protected override sold(kind: string) {
    const [who, slot] = WORN[kind as unknown as keyof typeof WORN] ?? [];
    if (kind === DRESS || kind === SUIT) this.change(who!, { hides: ['clothes'] });
    if (kind === BROCCOLI) this.change('yeye', { hides: ['e_douxian'] });
    if (who) this.change(who, { shows: [slot] });
    if (who || kind === BROCCOLI) this.shengjiAnim(who ?? 'yeye');
  }

  /** One more careless move, and nothing goes anywhere. */
  protected override async checkLose() {
    if (this.board.freePlaces === 1 && this.state === 'waitTouch') this.tell('tight');
    if (this.board.freePlaces === 0) this.hide('new_5');
    await super.checkLose();
  }

  protected async ending() {
    this.hide('new_12');
    this.show('photographer');
    this.playAnimation('mainRole', 'glad');
    this.playAnimation('yeye', 'glad');
    this.playFadeInAnim('aixin');
    await this.speak('win');
    this.change('mainRole', { hides: ['hua'] });
    this.change('yeye', { shows: ['hua'] });
    this.playAnimation('yeye', 'eats');
    await this.speak('win2');
    await this.flash();
    this.playAnimation('mainRole', 'sees');
    this.playAnimation('photographer', 'waits');
    await this.speak('win3');
  }
}
