/*
 * Keeps the runner and his rival in opposite lanes, and says which slots of the clerk each choice
 * shows or hides. The opening puts the runner in seat 2 and the rival in seat 1 before the base
 * class goes on, in agreement with the first value of _roleSeat. After that takeSeat moves both at
 * once, so they never end in the same seat.
 */
import type scene from './Level-28388.scene.ts';
import { SpeedGateLevelBase } from './SpeedGateLevelBase.ts';

const SWAP_SECONDS = 0.3;

/** The slower he gets, the better. He and the chairman always run on different lanes: each swipe lets them change places. */
export default class Level28388 extends SpeedGateLevelBase<typeof scene, 'mainSk' | 'mainSk2' | 'yuan2' | 'yuan3'> {
  override curScore = 100;
  protected override readonly dressed = ['mainSk', 'mainSk2', 'yuan2', 'yuan3'] as const;
  protected override readonly seconds = 5;
  protected override readonly rival = 'nan';
  override _roleSeat: 1 | 2 = 2;
  /**
   * Keyed by step, then by choice: 1 right, 2 wrong, 3 both. A choice without an entry puts
   * nothing on him.
   */
  protected readonly looks = {
    1: { 1: { shows: ['xizhuang'] }, 2: { shows: ['yundongfu'] } },
    2: { 1: { shows: ['tuoxie'], hides: ['shoes'] }, 2: { shows: ['paoxie'], hides: ['shoes'] } },
    3: { 1: { shows: ['beiguo'] }, 2: { shows: ['chibang'] } },
    4: { 1: { shows: ['heiyanquan', 'kun'], hides: ['face'] }, 2: { shows: ['jingshen'], hides: ['face'] } },
    5: { 1: { shows: ['liuhai'] }, 2: { shows: ['mojing'] } },
    6: { 1: { shows: ['e'] } },
    7: { 1: { shows: ['jie'] } },
    8: { 2: { shows: ['paopao'] } },
    9: { 2: { shows: ['che'], hides: ['e'] }, 3: { shows: ['xian', 'che'], hides: ['e'] } },
  } as const;

  protected override async opening(): Promise<void> {
    this.at(this.role).y = this.seatAt(2).y!;
    this.at('nan').y = this.seatAt(1).y!;
    await super.opening();
  }

  protected override async takeSeat(): Promise<void> {
    // A call during a swap is dropped, as it would turn _roleSeat round while both are still
    // gliding.
    if (this.ongoing.has('moves')) return;
    this.ongoing.add('moves');
    // The seat he leaves is the rival's next one: from 2 he goes to 1, and the rival glides to 2.
    const other = this._roleSeat;
    this._roleSeat = other === 1 ? 2 : 1;
    // The lower one runs in front.
    const both = [this.at(this.role), this.at('nan')] as const;
    const lower = both[this._roleSeat === 2 ? 0 : 1];
    lower.siblingIndex = Math.max(...both.map(({ siblingIndex }) => siblingIndex));
    await Promise.all([this.toSeat(this._roleSeat), this.glide('nan', { y: this.seatAt(other).y! }, SWAP_SECONDS)]);
    this.ongoing.delete('moves');
  }
}
