import type { Node } from '../../../engine/node.ts';
import { tween } from '../../../engine/tween.ts';
import { SeatSwapLevelBase } from '../seatSwap/SeatSwapLevelBase.ts';
import type scene from './Level-27641.scene.ts';

const RIDE = 8;
/** Where the two stand once they go together. */
const TOGETHER = { left: [-150, 0], right: [0, 150] } as const;
const [BOARDING_SECONDS, OUT] = [0.5, 1000];
/** With these lines somebody gets into the taxi. */
const RIDERS: { readonly [line: string]: readonly ('role1' | 'role2')[] } = {
  next_8: ['role1', 'role2'],
  '18_2': ['role2'],
  '28_2': ['role1'],
};

/** Two women on their way to the same man. */
export default class Level27641 extends SeatSwapLevelBase<typeof scene> {
  /** The last wall makes them go together, and only on the right there is a car. */
  protected override async openWall(handle: Node): Promise<void> {
    if (this.curStep !== RIDE) return super.openWall(handle);
    this.ongoing.add('together');
    this._roleSeat = 1;
    const opened = super.openWall(handle);
    this.#goTogether('right');
    await opened;
  }
  protected override swipeRole(seat: 1 | 2): void {
    if (this.ongoing.has('together')) this.#goTogether(seat === 1 ? 'left' : 'right');
    else super.swipeRole(seat);
  }
  #goTogether(side: 'left' | 'right'): void {
    this.glide('role1', { x: TOGETHER[side][0] });
    this.glide('role2', { x: TOGETHER[side][1] });
    this._sureFire = side === 'right';
  }
  protected override updateWall(): void {
    this.ongoing.delete('together');
    super.updateWall();
  }

  /** The one on the right when the taxi comes takes it alone. */
  protected override wrongTalk(step: number): string {
    return step === RIDE && this._roleSeat === 2 ? `2${step}` : super.wrongTalk(step);
  }
  protected override follow(line: string): void {
    super.follow(line);
    const riders = RIDERS[line];
    if (riders) this.#ride(riders);
  }
  async #ride(riders: readonly ('role1' | 'role2')[]): Promise<void> {
    const taxi = this.named('che');
    const seat = { x: taxi.x, y: taxi.y, scaleX: 0, scaleY: 0 };
    await Promise.all(riders.map(who => tween(this.at(who)).to(BOARDING_SECONDS, seat, 'quadIn').start().done()));
    for (const who of riders) this.at(who).opacity = 0;
    tween(taxi).to(BOARDING_SECONDS, { x: OUT }, 'quadIn').start();
  }
}
