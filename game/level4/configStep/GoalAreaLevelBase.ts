import type { Node } from '../../../engine/node.ts';
import type { NodeName, Scene } from '../../common/scene.ts';
import type { TipRow } from '../../level3/ZcTipHelper.ts';
import { areaNumber, boxForAreas, type Goal, type Goals } from '../../stagecraft/areas.ts';
import type { Box, Use } from '../../stagecraft/BoxLevel.ts';
import type { Losing } from '../../stagecraft/Losing.ts';
import { ConfigStepLevelBase } from './ConfigStepLevelBase.ts';

/** "new_3" takes the place of "old_3" when area 3 is done, whatever else that does. */
interface StepGoal<Name extends string> extends Goal<Name> {
  /** Doing it costs the level, which shows in the end. */
  readonly trap?: true;
}

/**
 * A scene is put right before somebody comes in: things from the tray go where they belong, in any order. The final
 * area lets the visitor in, who sees whether everything was ready.
 */
export abstract class GoalAreaLevelBase<S extends Scene = Scene> extends ConfigStepLevelBase<S> {
  /** Only areas of which there is more to say than that the old picture gives way to the new one. */
  protected abstract readonly goals: { readonly [area: number]: StepGoal<NodeName<S>> };
  protected abstract readonly finalArea: number;
  protected override readonly loses: Losing = { at: 1 };
  /** The end tells which step was missing. */
  protected readonly tellsMissing: boolean = true;

  /** The visitor comes in and finds everything ready, or not. */
  protected abstract playWinAnim(): Promise<void>;
  protected abstract playLoseAnim(): Promise<void>;

  protected override initNode(): void {
    super.initNode();
    for (const root of ['scene', 'gold', 'goods']) if (this.dict.has(root)) this.initNodeEvent(this.named(root));
  }

  protected override boxOf(node: Node): Box<NodeName<S>> {
    return boxForAreas(super.boxOf(node), node, this.named('areaRoot'), this.#goals, id => !this.isFinish(id));
  }

  /** With what the scene says of things that belong in one place only. */
  get #goals(): Goals<NodeName<S>> {
    const rows = this.rows as readonly (TipRow & { readonly takes?: NodeName<S> })[];
    const own = rows.flatMap(({ id, takes }) =>
      takes ? [[id, { takes: [takes], ...this.goals[Number(id)] }] as const] : [],
    );
    return { ...this.goals, ...Object.fromEntries(own) };
  }

  protected override used({ id }: Use<NodeName<S>>, thing: Node): void {
    if (this.state !== 'over') this.state = 'waitTouch';
    if (id !== undefined) this.finishArea(id, thing.name as NodeName<S>);
  }

  /** What should be ready before the visitor is let in. */
  protected override missingFor({ id }: Use<NodeName<S>>): readonly number[] {
    if (id !== this.finalArea) return [];
    const steps = this.named('areaRoot').children.map(areaNumber);
    return steps.filter(step => step !== id && !this.goals[step]?.trap && !this.isFinish(step));
  }

  protected isFinish(area: number): boolean {
    return this._finishSteps.includes(area);
  }

  /** The area is done, by a thing or by a gesture of its own. */
  protected finishArea(id: number, thing?: NodeName<S>): void {
    const { shows = [], hides = [], does } = this.goals[id] ?? {};
    this.#puff(this.named(`area_${id}`));
    this.setShown(`old_${id}`, false);
    this.setShown(`new_${id}`, true);
    this.hide(...hides);
    this.show(...shows);
    does?.(thing);
    this.tell(`${id}`);
    this.finishStep(id);
    if (id === this.finalArea) this.#end();
  }

  /** The area is closed, and a little cloud hides how its picture changes. */
  #puff(area: Node): void {
    area.active = false;
    this.named('puff').worldPosition = area.toWorld({ x: 0, y: -area.height / 2 });
    this.dealShowPlayAnim('puff' as NodeName<S>);
  }

  // ---- the end -----------------------------------------------------------------------------------

  /** The first area that should have been done, or a trap that should not. */
  protected getNotFinishArea(): number | undefined {
    const ids = this.named('areaRoot')
      .children.map(areaNumber)
      .sort((a, b) => a - b);
    return ids.find(id => this.isFinish(id) === (this.goals[id]?.trap ?? false));
  }

  async #end(): Promise<void> {
    this.state = 'over';
    this.named('msg').active = false; // what was said of the last deed is cut short
    const wrong = this.getNotFinishArea();
    if (wrong === undefined || (await this.mistake(this.tellsMissing ? this.tipFor(wrong) : ''))) await this.finish();
  }
  protected override async winAnim(): Promise<void> {
    await this.playWinAnim();
    this.suc();
  }
  protected override loseAnim(): Promise<void> {
    return this.playLoseAnim();
  }
}
