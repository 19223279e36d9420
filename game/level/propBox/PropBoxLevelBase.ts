import type { Point } from '../../../engine/geometry.ts';
import type { Node } from '../../../engine/node.ts';
import { Skeleton } from '../../../engine/skeleton.ts';
import { tween } from '../../../engine/tween.ts';
import { AUDIO_URL } from '../../common/LevelConstant.ts';
import type { NodeName, Scene } from '../../common/scene.ts';
import { actMeanwhile, followed } from '../../stagecraft/cues.ts';
import { isDrawnByScene } from '../../stagecraft/inHand.ts';
import type { Losing } from '../../stagecraft/Losing.ts';
import { isStep, StepLevel, type StepRow } from '../../stagecraft/StepLevel.ts';
import { corrected } from '../../stagecraft/tipWords.ts';
import type { Handling, Use } from '../../stagecraft/uses.ts';
import type { TipId } from '../../stagecraft/ZcTipHelper.ts';

/** How boxes are called after what fingers do with them, and what the number behind the name stands for. */
const NAMES = /^(prop|click|double|long)(?:Click)?Box_(\d+)$/;
const SWAP_SECONDS = 0.1;
/** How much of a person a place may leave out at the top, and still be meant for all of him. */
const HEAD = 130;

/** A step of a service. */
export interface PropRow extends StepRow {
  /** The opener or cue with which its wish is over, though the step is still to do. */
  readonly wishedUntil?: string;
}

/**
 * Somebody or something is served, prop after prop, until all steps are done. A box's name says its gesture and its step:
 * "propBox_3" is dropped on "area_3", or on the level's own `area`; `boxes` holds only what the names don't say. With line 3
 * "before_3" goes, "after_3" comes, and whoever has an animation "at_3" does it from then on; "while_3"
 * lasts as long as the step. With the third step, whichever it is, it is "before_count_3" and so on.
 */
export class PropBoxLevelBase<S extends Scene = Scene> extends StepLevel<S> {
  /** For props that have no area of their own. */
  protected readonly area?: NodeName<S>;
  /** A trap is the end of it. */
  protected override readonly loses: Losing = { at: 1 };
  override speed = 1000;
  override doubleTapSeconds = 0.25;
  override waitsForReturn = true;
  /** The step or trap of now. */
  _curPropId = 0;

  /** Shows people's reactions to a step, and says its line. */
  protected override async react(id: number): Promise<void> {
    this.#calmDown = actMeanwhile(this.dict, `while_${id}`, 'while');
    await this.sayStep(id);
    this.#calmDown();
  }
  #calmDown = (): void => {};
  /** Nobody laughs on while he tells what he misses now. */
  protected override hear(line: string): void {
    if (line.startsWith('wish_')) this.#calmDown();
    super.hear(line);
  }
  protected override isWished(step: number): boolean {
    const { wishedUntil } = this.row(step) as PropRow;
    return wishedUntil === undefined || !followed(this.dict).has(wishedUntil);
  }
  /** Between two steps: how the one who is served looks by now. */
  protected updateRoleState(): void | Promise<void> {}

  // ---- start -------------------------------------------------------------------------------------

  override onLevelLoad(): void {
    this.named('map1').opacity = 0;
    this.#reachHeads();
    this.initTips();
    this.showProgress();
  }

  /** The place of somebody who stands there reaches up to his hair: a crown is dropped on the head. */
  #reachHeads(): void {
    const people = [...this.named('map1').all()].filter(node => node.get(Skeleton)).map(node => node.worldBox());
    for (const [name, place] of this.dict) {
      if (name !== this.area && !name.startsWith('area_')) continue;
      const box = place.worldBox();
      const missing = people.flatMap(({ x, y, width, height }) => {
        const isHis = Math.abs(x + width / 2 - box.x - box.width / 2) < width / 4 && box.width > width / 2;
        const above = y + height - box.y - box.height;
        return isHis && box.height > height / 2 && above < HEAD ? [above] : [];
      });
      const more = Math.max(0, ...missing);
      place.height += more;
      place.y += more / 2;
    }
  }

  override onLevelReady(): void {
    this.initNodeEvent(this.named('map1'));
    tween(this.named('map1')).to(0.3, { opacity: 255 }).start();
    this.startGame();
  }

  /** The opening. It ends with `state = 'waitTouch'`. */
  protected async startGame(): Promise<void> {
    await this.tell('start', 'start2', 'start3');
    this.state = 'waitTouch';
  }

  // ---- boxes -------------------------------------------------------------------------------------

  protected override boxOf(node: Node): Handling<NodeName<S>> {
    const wearer = node.child('move') && isDrawnByScene(node) && this.#wearerOf(node.name);
    if (!wearer) return this.#namedBox(node);
    const without = `without_${node.name}`;
    const lifted = () => {
      wearer.setSlot(node.name, 0);
      if (wearer.animations.includes(without)) wearer.play(without);
    };
    const putBack = () => {
      wearer.setSlot(node.name, 1);
      if (wearer.current?.name === without) wearer.play('animation');
    };
    return { ...this.#namedBox(node), lifted, putBack };
  }
  /**
   * A thing that somebody wears or holds, under its own name, until it is taken off
   * him. If he has an animation "without_hat", he does it while the hat is carried.
   */
  #wearerOf(thing: string): Skeleton | undefined {
    const figures = [...this.dict.values()].flatMap(node => node.get(Skeleton) ?? []);
    return figures.find(figure => figure.slots.includes(thing));
  }
  /** Things that have come to light on somebody are seen on him. */
  protected override follow(cue: string): void {
    super.follow(cue);
    for (const { name, behind } of this.table.finds ?? [])
      if (behind?.some(one => `${one}` === cue) && this.isDone(...behind)) this.#wearerOf(name)?.setSlot(name, 1);
  }

  #namedBox(node: Node): Handling<NodeName<S>> {
    if (node.name in this.boxes) return super.boxOf(node);
    const [, gesture, number] = NAMES.exec(node.name) ?? [];
    const id = Number(number);
    const own = `area_${number}` as NodeName<S>;
    const onto = this.dict.has(own) ? own : this.area;
    if (gesture === 'prop') return onto ? { id, onto } : { uses: [] };
    if (gesture === 'click') return { id };
    if (gesture === 'double') return { id, doubleTap: node.name };
    if (gesture === 'long') return { id, hold: 1 };
    return super.boxOf(node);
  }

  protected override allows(use: Use<NodeName<S>>): boolean {
    return super.allows(use) && (use.id === undefined || this.isRecipe || this.comesFirst(use.id).length === 0);
  }
  /** The last step judges: whatever must not be forgotten comes before it. */
  protected override missingFor({ id }: Use<NodeName<S>>): readonly TipId[] {
    if (id === undefined) return [];
    const isLast = this.curStep === this._totalStep - 1 && isStep(this.row(id) ?? {});
    const forgotten = isLast ? this.#forgotten : undefined;
    return forgotten ? [forgotten.id] : this.comesFirst(id);
  }

  /** Of a recipe, what is dropped in vain costs a try as well. */
  override refuse(thing: Node | undefined, at: Point): void {
    super.refuse(thing, at);
    if (this.isRecipe && thing?.child('move')) this.miss();
  }
  /** Something flies home, and that costs a try. */
  protected miss(): void {
    this.saveDeed();
    this.playRemoteSound(AUDIO_URL.ERROR);
    this.mistake('您的错误次数已用完');
  }

  // ---- steps -------------------------------------------------------------------------------------

  /** Steps done so far, and those that finish the level. */
  get curStep(): number {
    return this.stepsDone;
  }
  get _totalStep(): number {
    return this.stepCount;
  }

  /** A step is done, or a trap sprung: "new_3" takes the place of "old_3", "show_3" comes, "hide_3" goes, people react. */
  protected override async takeStep(id: number): Promise<void> {
    const [missing] = this.comesFirst(id);
    this.state = 'checkWin';
    if (missing !== undefined) {
      await this.fallFor(id, [`not_${id}`], corrected(this.row(missing)!.tips, { after: '：' }));
      return;
    }
    this._curPropId = id;
    this.after(SWAP_SECONDS, () => {
      if (followed(this.dict).has(`${id}`)) return; // its line has done so
      this.setShown(`new_${id}`, true);
      this.setShown(`old_${id}`, false);
    });
    for (const name of this.#having(`show_${id}`)) this.playFadeInAnim(name);
    for (const name of this.#having(`hide_${id}`)) this.playFadeOutAnim(name);
    await super.takeStep(id);
  }
  protected override score(): void {
    this.follow(`count_${this.curStep}`);
    this.showProgress();
  }
  protected override get isComplete(): boolean {
    return this.isFinish();
  }
  protected override async checkWin(): Promise<void> {
    this.showProgress(); // the step may have turned out to be wrong
    if (!this.isFinish()) await this.updateRoleState();
    this.checkIsWin();
  }

  #having(name: string): NodeName<S>[] {
    return this.dict.has(name) ? [name as NodeName<S>] : [];
  }

  protected isCompletedById(id: number): boolean {
    return this.completed.has(id);
  }

  protected isFinish(): boolean {
    return this.curStep >= this._totalStep;
  }

  /** On with the next step, or the end: won, or lost by a mistake that was made on the way. */
  protected checkIsWin(): void {
    if (this.isFinish()) this.finish();
    else this.state = 'waitTouch';
  }

  /** An extra step that must not be forgotten: its `errorTips` say so in the end. */
  get #forgotten(): StepRow | undefined {
    return this.rows.find(
      ({ id, extra, trap, errorTips }) => extra && !trap && errorTips && !this.completed.has(Number(id)),
    );
  }
  protected override finish(): Promise<void> | void {
    const forgotten = this.#forgotten;
    if (!forgotten) return super.finish();
    this.tellMistake(forgotten.errorTips!);
    return this.lose();
  }

  protected override showProgress(): void {
    const done = this.curStep - this.wrongSteps;
    this.setText('progressText', `(${done}/${this._totalStep})`);
    this.fillBar(done / this._totalStep, `${done}/${this._totalStep}`);
  }
}
