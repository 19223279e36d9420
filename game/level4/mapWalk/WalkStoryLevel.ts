import { tween } from '../../../engine/tween.ts';
import type { NodeName, Scene, SlotsOf } from '../../common/scene.ts';
import type { Change } from '../../stagecraft/ZovivLevelBase.ts';
import { type Effect, MapWalkLevelBase } from './MapWalkLevelBase.ts';

type Role<S extends Scene> = 'nv' & NodeName<S>;

const ROLL = { seconds: 1.1, far: 640, turns: 2, waist: 240 } as const;
/** In a picture of the ending, where nobody's words cover her. */
const IN_PICTURE = [-130, -330] as const;

/**
 * The scene tells what she gets, what is seen of it and what comes of it. She ends where she began: there the lines "won" or
 * "lost" are said, each with "_2" and "_3" where there is more to say, and people do "at_won" with a line. With the line
 * "kicked" she is sent rolling. A picture "page_won" or "page_lost" is another place for the ending.
 */
export class WalkStoryLevel<S extends Scene = Scene> extends MapWalkLevelBase<S, Role<S>> {
  protected readonly role = 'nv' as Role<S>;
  protected override readonly wears: { [item: number]: Change<SlotsOf<S, Role<S>>> } = {};
  protected override readonly effects: { [step: number]: Effect<SlotsOf<S, Role<S>>>[][] } = {};
  protected override readonly stays: number[] = [];
  protected override readonly near: number[] = [];
  protected override faceAt = 0;
  protected override offset: 0 | 1 = 1;
  protected override readonly deeds = { click1: { tip: 1, does: () => this.nextMap() } } as never;

  protected override async startGame(): Promise<void> {
    Object.assign(this.wears, this.table.wears);
    Object.assign(this.effects, this.table.effects);
    this.stays.push(...(this.table.stays as readonly number[]));
    this.near.push(...(this.table.near as readonly number[]));
    this.offset = this.table.offset as 0 | 1;
    this.faceAt = this.table.faceAt as number;
    if (!this.table.isSilent) this.playLevelSound('bgm', true);
    await this.tell('10000', '10001', '10001_2');
    if (this.offset) {
      this.waitForHer();
      return;
    }
    await this.nextMap();
    this.finishCurStep();
  }

  protected async won(): Promise<void> {
    if (this.dict.has('page_won')) {
      await tween(this.named('moveRole')).by(0.5, { x: 750 }).start().done();
      this.#isIn('page_won');
    } else await this.goTo(0);
    await this.tell('won', 'won_2', 'won_3');
  }

  protected async lost(): Promise<void> {
    if (this.dict.has('page_lost')) this.#isIn('page_lost');
    await this.tell('lost');
    if (this.dict.has('page_lost_2')) this.#isIn('page_lost_2');
    await this.tell('lost_2', 'lost_3');
    if (!this.table.lines?.kicked) return;
    this.#rollAway();
    await this.tell('kicked', 'kicked_2');
  }

  #isIn(page: string): void {
    this.enter(this.role, page as NodeName<S>, IN_PICTURE);
    this.setShown(page, true);
  }

  /** Like a ball, to the left. */
  #rollAway(): void {
    const her = this.named('nv');
    const { x, y } = her;
    const { far, turns, waist, seconds } = ROLL;
    const way = {
      done: 0,
      get way() {
        return this.done;
      },
      set way(done: number) {
        this.done = done;
        const turn = done * turns * 2 * Math.PI;
        her.angle = (turn * 180) / Math.PI;
        her.x = x - done * far + waist * Math.sin(turn);
        her.y = y + waist - waist * Math.cos(turn);
      },
    };
    tween(way).to(seconds, { way: 1 }).start();
  }
}
