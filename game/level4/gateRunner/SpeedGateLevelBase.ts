import { boxesMeet, type Point } from '../../../engine/geometry.ts';
import { tween } from '../../../engine/tween.ts';
import type { NodeName, Scene, SlotsOf } from '../../common/scene.ts';
import { LEVEL_WIDTH } from '../../common/window.ts';
import { WallLevelBase } from '../../stagecraft/WallLevelBase.ts';
import type { TipId } from '../../stagecraft/ZcTipHelper.ts';
import type { Change, WayTo } from '../../stagecraft/ZovivLevelBase.ts';

/** The pick of a step: the first thing of the wall, the second, something else that the level offers, or nothing. */
export type Pick = 1 | 2 | 3 | 9;

/** The scenery passes by, and begins again where it looks the same. */
export const ROUND = { units: 1164, seconds: 8 } as const;

/**
 * Somebody runs across the screen on one of two lanes. Walls come from the side, at the same speed however far it is;
 * what touches the runner is taken and changes how he looks. Only the last step is followed by a judgement. Where a level says
 * nothing else, whoever is too slow wins, and the last gate slows him twice as much.
 */
export abstract class SpeedGateLevelBase<
  S extends Scene = Scene,
  Role extends NodeName<S> = 'mainSk' & NodeName<S>,
> extends WallLevelBase<S> {
  /** The right pick of each step. */
  protected readonly answer: readonly Pick[] = [1, 1, 1, 1, 1, 1, 1, 1, 3];
  /** How what is taken changes the runner. */
  protected abstract readonly looks: {
    readonly [step: number]: { readonly [pick in Pick]?: Change<SlotsOf<S, Role>> };
  };
  /** Everybody who shows the runner. */
  protected readonly dressed: readonly Role[] = ['mainSk' as Role];
  protected override readonly axis = 'y';
  override readonly _randomItem: boolean = true;
  protected override readonly pictureRoom = { width: 190, height: 96 };
  readonly _rolePosY: readonly [middle: number, above: number, below: number] = [0, 120, -120];
  override curStep = 1;
  /** Units a second. */
  pace = 150;
  /** So long a wall takes in some races, however far it is. */
  protected readonly seconds?: number;
  /** The rival who runs beside the role, and is the first to leave when that is won. */
  protected readonly rival?: NodeName<S>;
  /** After each wall the role is back between the lanes. */
  protected readonly goesBack: boolean = false;
  /** A puff wraps the runner, but for these. */
  protected readonly unwrapped: readonly Pick[] = [];
  curScore = 0;

  /** The scene before the run; the black cover follows it. */
  protected opening(): void | Promise<void> {
    return this.tell('start', 'start1');
  }
  /** The score that a pick adds. */
  protected gain(step: number, pick: Pick): number {
    if (pick === 9) return 0;
    if (pick !== this.answer[step - 1]) return 10;
    return step === this.answer.length ? -20 : -10;
  }
  protected scoreText(): string {
    return `当前速度：${this.curScore}m/s`;
  }

  protected async startGame(): Promise<void> {
    this.updateScore();
    await this.opening();
    await this.changeScene(() => {
      this.named('kaichang').active = false;
      this.named('beside').active = true; // before and after the run its shadows would be seen
      this.#run();
    });
    await this.tell('start2');
    this.updateWall();
    this.showGuideAnimAction('y');
  }

  #run(): void {
    const scenery = this.named('bg');
    scenery.x = 0;
    tween(scenery).to(ROUND.seconds, { x: -ROUND.units }).set({ x: 0 }).forever().start();
  }

  protected updateScore(): void {
    this.setText('scoreLabel', this.scoreText());
  }

  // ---- lanes -------------------------------------------------------------------------------------

  protected override seatAt(seat: 0 | 1 | 2): Partial<Point> {
    return { y: this.homeOf(this.at(this.role)).y + this._rolePosY[seat] };
  }

  // ---- the wall ----------------------------------------------------------------------------------

  protected updateWall(): void {
    this.fillWallFrom(this.getLevelData(this.table.levelConfig!, this.curStep));
    this.state = 'waitTouch';
    const wall = this.named('wall');
    const { x } = wall.parent!.toLocal(this.named('mainNode').worldPosition);
    tween(wall)
      .to(this.seconds ?? Math.abs(wall.x - x) / this.pace, { x })
      .call(() => this.arrive())
      .start();
  }

  protected async arrive(): Promise<void> {
    const runner = this.named('mainNode').worldBox();
    const touched = this._sureFire
      ? 0
      : [0, 1, 2].find(i => this.item(i).live && boxesMeet(this.item(i).worldBox(), runner));
    await this.take(([3, 1, 2] as const)[touched ?? 9] ?? 9);
    this.finishCurStep();
  }

  /** Wears, counts and talks about the gift of the step. */
  protected async take(pick: Pick, line = `${this.curStep}_${pick}`): Promise<void> {
    const step = this.curStep;
    this.state = 'checkWin';
    this.saveDeed();
    this.passed = step;
    if (pick !== this.answer[step - 1]) this.wrong(step);
    const wall = this.named('wall');
    wall.stopTweens();
    tween(wall).to(0.3, { opacity: 0 }).set({ active: false }).start();
    this.named('shengji').y = this.at(this.role).y;
    if (!this.unwrapped.includes(pick)) this.upgradeAnim();
    await this.wait(0.3);
    if (this.goesBack) {
      this._roleSeat = 0;
      this.toSeat(0);
    }
    const look = this.looks[step]?.[pick];
    if (look) for (const one of this.dressed) this.change(one, look);
    this.happens(step, pick);
    this.curScore += this.gain(step, pick);
    this.updateScore();
    await this.tell(line);
    this.tipsDelete(step);
  }
  /** Plays other changes. */
  protected happens(_step: number, _pick: Pick): void {}

  protected override get isComplete(): boolean {
    return this.passed === this.answer.length;
  }
  protected override finishCurStep(): void {
    this.curStep++;
    if (this.isComplete) this.finish();
    else this.updateWall();
  }

  protected override wayTo(step: TipId): WayTo | undefined {
    const pick = this.answer[this.curStep - 1];
    if (Number(step) !== this.curStep || !pick || pick > 3) return undefined;
    return super.wayTo(step) ?? this.wayToItem((pick % 3) as 0 | 1 | 2);
  }

  // ---- the judgement -----------------------------------------------------------------------------

  /** Somebody runs out of the picture. */
  protected async leave(isWon: boolean): Promise<void> {
    const first = (isWon && this.rival) || this.role;
    await this.glide(first, { x: this.at(first).x + LEVEL_WIDTH }, 1);
  }
  async #end(end: 'winNode' | 'loseNode'): Promise<void> {
    await this.wait(1);
    await this.leave(end === 'winNode');
    await this.changeScene(() => {
      const last = this.named(end);
      const all = last.parent!.children;
      // What a run that is over leaves behind would cast its shadows there.
      if (end === 'winNode') for (const old of all.slice(0, all.indexOf(last))) old.active = false;
      this.named('bg').active = false; // nobody looks at those who still pass by
      last.active = true;
    });
  }
  protected override async winAnim(): Promise<void> {
    await this.#end('winNode');
    await this.tell('win', 'win2', 'win3');
    return this.suc(0);
  }
  protected override async loseAnim(): Promise<void> {
    if (this.dict.has('loseNode')) await this.#end('loseNode');
    else this.named('bg').stopTweens();
    await this.tell('lose', 'lose2', 'lose3');
  }

  protected override resume(): void {
    super.resume();
    if (this.goesBack) this._roleSeat = 0;
    Object.assign(this.at(this.role), this.seatAt(this._roleSeat));
    this.updateWall();
  }
}
