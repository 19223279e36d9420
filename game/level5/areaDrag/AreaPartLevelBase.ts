import type { Node } from '../../../engine/node.ts';
import { tween } from '../../../engine/tween.ts';
import type { LineName, NodeName, Scene } from '../../common/scene.ts';
import { boxForAreas, type Goals } from '../../stagecraft/areas.ts';
import type { Losing } from '../../stagecraft/Losing.ts';
import { StepLevel } from '../../stagecraft/StepLevel.ts';
import { type Handling, type Use, usesOf } from '../../stagecraft/uses.ts';

/** Between the last step and the mark. */
const CHEER_SECONDS = 1;
/** A tool lies where it was used for so long, then it flies home and can be used again. */
const TOOL_SECONDS = 2;
const STAYS = () => ({ x: 0, y: 0 });
/** Things of the tray lie close below the scene: whoever only pushes one has not let it go up there, and a trap asks for a `PUSH`. */
const NUDGE = 60;

/**
 * A scene is made over with the things of a tray: each spot takes one, and what was poor there ("pa_3") gives way to
 * something better ("new_3"). Props do the rest. Won when the tray is empty and every required step is done.
 */
export abstract class AreaPartLevelBase<S extends Scene = Scene> extends StepLevel<S> {
  protected override readonly loses: Losing = { at: 1 };
  /** The spots of which there is more to say. */
  protected readonly reactions: Goals<NodeName<S>> = {};
  /** Steps without which there is no win: spots by their numbers, and what props do. Traps are no steps. */
  protected abstract readonly tipsCatch: readonly number[];
  /** Lines that are said before the play, one by one. */
  protected readonly opening: readonly LineName<S>[] = [];
  /** Nothing leaves the tray while somebody speaks. */
  protected readonly waitsForTalk: boolean = true;
  /** A line of a step is showing. */
  isTalking = false;
  protected lines = 0;

  get #isWaiting(): boolean {
    return this.isTalking && this.waitsForTalk;
  }
  override get takesTouches(): boolean {
    return super.takesTouches && !this.#isWaiting;
  }

  override async onAssetLoadedAllFinishHandle(): Promise<void> {
    this.setTips(this.rows);
    for (const root of ['body', 'gold']) this.initNodeEvent(this.named(root));
    await this.startAnimation();
    this.state = 'waitTouch';
  }

  /** The opening. */
  protected async startAnimation(): Promise<void> {
    await this.speak(...this.opening);
  }

  // ---- things ------------------------------------------------------------------------------------

  protected override boxOf(thing: Node): Handling<NodeName<S>> {
    const isInTray = thing.parent?.name === 'gold';
    if (this.#isWaiting && isInTray) return { uses: [], follows: STAYS };
    const isToDo = (area: number) => this.isToDo(area);
    const box = boxForAreas(super.boxOf(thing), thing, this.named('areaRoot'), this.reactions, isToDo);
    const given = (use: Use<NodeName<S>>) => (this.isHarmful(use) ? use : { beyond: NUDGE, ...use });
    return isInTray ? { ...box, uses: usesOf(box).map(given) } : box;
  }

  protected override used({ id, onto }: Use<NodeName<S>>, thing: Node): void {
    if (this.state !== 'over') this.state = 'waitTouch';
    if (id === undefined) return;
    if (onto === `area_${id}`) this.#makeOver(id, thing.name as NodeName<S>);
    this.finishByIndex(id);
  }

  #makeOver(id: number, thing: NodeName<S>): void {
    const { hides = [], does } = this.reactions[id] ?? {};
    this.named(`area_${id}`).active = false;
    this.setShown(`pa_${id}`, false);
    this.setShown(`new_${id}`, true);
    this.hide(...hides);
    does?.(thing);
  }

  /** A tool strikes where it was dropped and then flies home. For the `does` of a box that `stays`. */
  protected async useTool(tool: NodeName<S>, work: () => void | Promise<void>): Promise<void> {
    tween(this.at(tool)).by(0.2, { angle: 40 }).by(0.13, { angle: -40 }).repeat(3).start();
    await Promise.all([work(), this.wait(TOOL_SECONDS)]);
    this.back(this.at(tool));
  }

  // ---- steps -------------------------------------------------------------------------------------

  /** A step is done, by a thing of the tray or by a prop. */
  protected finishByIndex(id: number): void {
    this.complete(id);
    this.itemSound(id);
    this.check();
  }

  /** Says what the step has to say, if anything: one line or two. */
  protected async itemSound(id: number): Promise<void> {
    const wish = this.wishNow();
    if (!this.table.lines?.[id] && wish.length === 0) return;
    const mine = ++this.lines;
    this.isTalking = true;
    await this.tell(`${id}`, `${id}_2`, ...wish);
    if (mine === this.lines) this.isTalking = false;
  }

  protected check(): void {
    const isEmpty = this.named('gold').children.every(thing => !thing.active);
    if (this.state === 'over' || !isEmpty || !this.tipsCatch.every(id => this.completed.has(id))) return;
    this.decide();
  }

  protected decide(): void {
    this.state = 'over';
    this.stopLevelSound('bgm');
    this.after(CHEER_SECONDS, () => {
      this.letRead();
      this.finish();
    });
  }

  /** The line "win", if there is one, is the last word. */
  protected override async winAnim(): Promise<void> {
    this.tell('win');
    this.playRight(undefined, 3);
  }
}
