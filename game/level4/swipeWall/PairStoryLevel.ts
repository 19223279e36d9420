import type { NodeName, Scene } from '../../common/scene.ts';
import { type Outcome, SeatSwapLevelBase } from '../seatSwap/SeatSwapLevelBase.ts';

/** So long a wall takes to come down to the two. */
const FLIGHT_SECONDS = 6;
const TOGETHER = 100;

/**
 * The scene tells what the walls bring and what is seen of it. Lines are "begin", "start", then "won" or "lost", each with
 * "_2" and "_3" where there is more to say, and people do "at_won" with a line.
 */
export class PairStoryLevel<S extends Scene = Scene> extends SeatSwapLevelBase<S> {
  override readonly _wallFarScale: number = 0.62;

  protected get outcomes(): {
    readonly [step: number]: readonly [left: Outcome<S>, right: Outcome<S>, both?: Outcome<S>];
  } {
    return this.table.looks as { [step: number]: [Outcome<S>, Outcome<S>, Outcome<S>?] };
  }

  protected async startGame(): Promise<void> {
    this.playLevelSound('bgm', true);
    await this.tell('begin', 'begin_2', 'begin_3');
    await this.map1To2(undefined, this.table.caption as string | undefined);
  }

  override isQuestion(line: string): boolean {
    return line.startsWith('hint_');
  }

  protected override updateWall(): void {
    super.updateWall();
    this.tell(`hint_${this.curStep}`);
  }
  protected override approach(arrive: () => void): void {
    super.approach(() => {
      this.setShown('msg', false);
      arrive();
    }, FLIGHT_SECONDS);
  }
  /** Whoever has made them change places need not wait. Where that does no good, a hand shows what the wall wants. */
  protected override takeSeat(seat: 1 | 2): void {
    super.takeSeat(seat);
    if (!this.mustOpen || this.isOut) this.hurryOnceSeen();
    else if (this.row.right === 0) this.showOpening();
  }

  /** With the line "over" they step together before the clean end, and are gone in a puff. */
  protected async winAnim(): Promise<void> {
    if (this.table.lines?.over) {
      this.glide('role1' as NodeName<S>, { x: -TOGETHER });
      await this.glide('role2' as NodeName<S>, { x: TOGETHER });
      await this.tell('over', 'over_2');
      await this.dealShowPlayAnim('smoke' as NodeName<S>);
    }
    await this.#end('won');
    return this.win(0.5);
  }
  protected loseAnim(): Promise<void> {
    return this.#end('lost');
  }
  get #lostAt(): readonly (readonly [x: number, y: number] | null)[] {
    return this.table.lostAt as readonly (readonly [number, number] | null)[];
  }
  async #end(how: 'won' | 'lost'): Promise<void> {
    if ((this.table.endsHere as readonly string[]).includes(how)) {
      for (const line of [how, `${how}_2`, `${how}_3`]) await this.tellAbove(line);
      return;
    }
    await this.cut('map2' as NodeName<S>, 'map3' as NodeName<S>, () => {
      this.setShown('page_lost', how === 'lost'); // where a spoilt play ends elsewhere
      for (const who of [1, 2] as const) {
        if (!this.dict.has(`end${who}`)) continue;
        this.copyLook(`nv${who}` as NodeName<S>, `end${who}` as NodeName<S>);
        const lostAt = how === 'lost' && this.#lostAt[who - 1];
        if (lostAt) this.named(`end${who}`).position = { x: lostAt[0], y: lostAt[1] };
      }
    });
    await this.tell(how, `${how}_2`, `${how}_3`, `${how}_4`);
  }
}
