import type { Node } from '../../../engine/node.ts';
import { tween } from '../../../engine/tween.ts';
import type { NodeName, Scene } from '../../common/scene.ts';
import type { TipId } from '../../level3/ZcTipHelper.ts';
import type { WayTo } from '../../stagecraft/StoryLevel.ts';
import { GateRunnerLevelBase, type Taken } from './GateRunnerLevelBase.ts';

/** The way looks the same again after so many units. */
export const ROUND = 1050;
const WAY_SECONDS = 2.4;
/** So high over his head he speaks. */
const ABOVE = 5;
/** What belongs to one of the runner's levels: "2coat". */
const OF_A_LEVEL = /^(\d)(\D+)$/;

/** What the scene tells of a run. */
export interface Run {
  readonly from: number;
  readonly goal: number;
  readonly unit: number;
  readonly steps: number;
  /** Reached before the last wall comes, which does the rest. */
  readonly needs: number;
  /** The same in a run without any mistake. */
  readonly flawless: number;
  readonly looks: Readonly<Record<string, { readonly shows: readonly string[]; readonly hides: readonly string[] }>>;
  readonly forms: readonly number[];
  /** The last values of all levels but the lowest one. */
  readonly levels: readonly number[];
  readonly drops: Readonly<Record<string, readonly string[]>>;
  readonly sizes?: readonly [number, number];
  /** It is right to take neither, in these steps. */
  readonly neither: readonly number[];
  readonly brings: readonly number[];
}

/** A run that the scene tells all about. Its lines are "open", "won" and "lost", each with "_2", "_3" and "_4" where there is more to say. */
export abstract class ToldRunLevel<S extends Scene = Scene> extends GateRunnerLevelBase<S> {
  /** Which of the levels the value has brought the runner to. */
  _curLevel = 0;
  protected readonly dropped = new Set<string>();
  protected override readonly follows = { talkRun: 'role' } as never;

  protected get story(): Run {
    return this.table.run as Run;
  }
  protected get _initValue(): number {
    return this.story.from;
  }
  protected get _normalValue(): number {
    return this.story.unit;
  }
  protected get isLast(): boolean {
    return this._curStep >= this.story.steps;
  }

  protected async opening(): Promise<void> {
    await this.wait(0.3);
    await this.tell('open', 'open_2', 'open_3', 'open_4');
    const way = this.dict.get('bg');
    if (way) tween(way).to(WAY_SECONDS, { y: -ROUND }).set({ y: 0 }).forever().start();
  }

  // ---- looks -------------------------------------------------------------------------------------

  /** Whoever he has become by now, and as large. */
  protected updateRoleState(): void {
    const { forms, levels, sizes, from, goal, needs } = this.story;
    const reached = (values: readonly number[]) =>
      values.findLastIndex(value => (goal > from ? this._curValue >= value : this._curValue <= value));
    for (const i of forms.keys()) this.named(`form${i}`).active = i === Math.max(0, reached(forms));
    if (levels.length > 0) {
      this._curLevel = reached(levels) + 2;
      this.dress();
    }
    if (!sizes) return;
    const share = (this._curValue - from) / (needs - from || 1);
    const scale = this._curValue === goal ? sizes[1] : sizes[0] + (sizes[1] - sizes[0]) * 0.85 * Math.min(1, share);
    for (const part of this.named('lifted').children) {
      if (!/^(form|runner)\d$/.test(part.name)) continue;
      if (part.active) this.#speakFrom(part, scale);
      tween(part).to(0.25, { scaleX: scale, scaleY: scale }).start();
    }
  }
  /** The bubble stays over his head, however large he is by now. */
  #speakFrom(who: Node, scale: number): void {
    const { y, height } = who.worldBox();
    const top = ((y + height - who.worldPosition.y) / who.scaleY) * scale;
    this.named('talkRun').y = this.homeOf(this.named('role')).y + who.y + top + ABOVE;
  }

  /** Of all that belongs to a level only that of the present one is seen, unless it has been dropped. */
  protected dress(): void {
    const runner = this.figure('runner0' as NodeName<S>);
    for (const slot of runner.slots) {
      const [, level, what] = OF_A_LEVEL.exec(slot) ?? [];
      if (what) runner.setSlot(slot, Number(level) === this._curLevel && !this.dropped.has(what) ? 1 : 0);
    }
  }
  /** Some walls bring the runner to drop something, for good. */
  protected dropThings(): void {
    for (const what of this.story.drops[this._curStep] ?? []) this.dropped.add(what);
    if (this._curLevel > 0) this.dress();
  }

  protected wear(taken: Taken): void {
    const look = this.story.looks[`${this._curStep}_${taken}`];
    if (look && this.dict.has('runner0')) this.change('runner0' as NodeName<S>, look as never);
  }

  // ---- steps -------------------------------------------------------------------------------------

  protected override begin(): void {
    this.state = 'waitTouch';
    this.next();
  }
  /** Things fall, where the stage has some, and then its wall comes. */
  protected next(): void {
    if (this.band.good > 0) this.updateItem();
    else this.updateWall();
  }

  protected override finishCurStep(): void {
    this._curState++;
    this._curStep++;
    if (this._curStep > this.story.steps) {
      this.finish();
      return;
    }
    this.state = 'waitTouch';
    this.next();
  }

  protected override wayTo(step: TipId): WayTo | undefined {
    const { neither, brings } = this.story;
    if (Number(step) !== this._curStep || !this.named('wall').active) return super.wayTo(step);
    if (neither.includes(this._curStep)) return undefined;
    if (brings.includes(this._curStep))
      return { thing: this.named('moveGift'), gesture: 'carry', onto: this.named('role'), isInSight: true };
    if (this.band.middle) return this.wayToItem(0);
    return { thing: this.named('moveRole'), gesture: this.item(1).x < 0 ? 'left' : 'right', isInSight: true };
  }

  // ---- the end -----------------------------------------------------------------------------------

  protected async close(map: 'wonMap' | 'lostMap'): Promise<void> {
    await this.cut('map2', map, () => {
      for (const name of this.dict.keys())
        if (/^runner[1-9]$/.test(name) && this.dict.has('runner0')) {
          this.copyLook('runner0' as NodeName<S>, name as NodeName<S>);
        }
    });
  }
  /** Where the end counts points, only all of them will do. */
  protected override get isLostInTheEnd(): boolean {
    return this.mistakes.rule.at === 'score' ? this._curValue !== this.story.goal : super.isLostInTheEnd;
  }
  protected async winAnim(): Promise<void> {
    await this.close('wonMap');
    await this.tell('won', 'won_2', 'won_3', 'won_4');
    return this.win(0.5);
  }
  protected async loseAnim(): Promise<void> {
    await this.close('lostMap');
    await this.tell('lost', 'lost_2', 'lost_3');
  }
}
