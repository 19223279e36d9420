import type { Point } from '../../../engine/geometry.ts';
import { distance } from '../../../engine/geometry.ts';
import { Label } from '../../../engine/label.ts';
import { Node } from '../../../engine/node.ts';
import { BlockInput, type Touch } from '../../../engine/touch.ts';
import { tween } from '../../../engine/tween.ts';
import { StoryLevel } from '../../common/StoryLevel.ts';
import type { LineName, NodeName, Scene } from '../../common/scene.ts';
import type { TipRow } from '../ZcTipHelper.ts';

/** Only `waitTouch` takes gestures; `checkWin` holds while a step acts and speaks. */
export type GameState = 'none' | 'init' | 'waitTouch' | 'checkWin' | 'over';

/** A part of the puzzle. The others that must come before it, and those that must not. */
export interface Part {
  readonly precondition?: readonly number[];
  readonly obstacle?: readonly number[];
}

type Way = 'up' | 'down' | 'left' | 'right' | 'sideways' | 'any';

/** One use of a box: the gesture, the part, trap or step that it does, and what changes at once. */
export interface Use<Name extends string = string> {
  /** A part of `partInfo`, or any other number that `partAnim` knows. Without one the use only changes the scene. */
  readonly id?: number;
  /** Dropped on this. */
  readonly onto?: Name;
  /** A tap may wander so many units. */
  readonly tap?: number;
  /** Two taps within 0.3 s. Boxes with the same word here share the first tap. */
  readonly doubleTap?: string;
  readonly swipe?: Way;
  /** Used whatever has been done before: traps, and steps that are no parts. */
  readonly unchecked?: true;
  /** The finger must have moved further than this. */
  readonly beyond?: number;
  /** The box stays where it is after its use. */
  readonly stays?: true;
  /** What changes at once. When it takes time, the part waits for it. */
  readonly does?: () => void | Promise<void>;
}

/** What a box is for. The first of several uses that fits counts. */
export type Box<Name extends string = string> = (Use<Name> | { readonly uses: readonly Use<Name>[] }) & {
  /** The scene's own picture of the thing goes when it is lifted, and comes back with it. */
  readonly lifted?: () => void;
  readonly putBack?: () => void;
};
const usesOf = <Name extends string>(box: Box<Name>) => ('uses' in box ? box.uses : [box]);

/** A row of the level's table: the tip for a part, what is said when it is done, and what was wrong with a trap. */
export interface PartRow extends TipRow {
  readonly errorTips?: string;
}

const LIFT_REACH = 5;
const SWIPE_REACH = 30;
const TAP_REACH = 15;
const DOUBLE_TAP_SECONDS = 0.3;
const HOLD_SECONDS = 1;
const DRAGGED = 99;

const WAYS: Readonly<Record<Way, (d: Point) => boolean>> = {
  up: d => d.y > SWIPE_REACH,
  down: d => d.y < -SWIPE_REACH,
  left: d => d.x < -SWIPE_REACH,
  right: d => d.x > SWIPE_REACH,
  sideways: d => Math.abs(d.x) > SWIPE_REACH,
  any: d => Math.hypot(d.x, d.y) > SWIPE_REACH,
};

/** One scene with boxes to drag, tap, swipe and hold. Each right one does a part of the puzzle; all parts win. */
export abstract class PartInfoLevelBase<S extends Scene = Scene> extends StoryLevel<S> {
  /** What each box does. */
  protected abstract readonly boxes: { readonly [box in NodeName<S>]?: Box<NodeName<S>> };
  /** How many parts there are, or each with its conditions. */
  protected abstract readonly partInfo: number | Readonly<Record<number, Part>>;
  /** Things to hold for a second. They need not be boxes. */
  protected readonly holds: { readonly [thing in NodeName<S>]?: () => void } = {};

  state: GameState = 'none';
  /** Units a second, on the way home. */
  speed = 800;
  /** Of the level's own countdown. */
  resultTime = 180;
  step = 0;
  protected readonly completed = new Set<number>();
  readonly #homes = new Map<Node, { readonly position: Point; readonly zIndex: number }>();
  readonly #firstTaps = new Set<string>();
  #curTouchId = -1;
  #startTouchPos: Point = { x: 0, y: 0 };
  #lifted: Node | undefined;

  /** The opening. It ends with `state = 'waitTouch'`. */
  protected abstract initSk(): void | Promise<void>;
  /** What happens when a part is done, a trap sprung, a step taken. */
  protected abstract partAnim(id: number): void | Promise<void>;
  protected abstract winAnim(): void | Promise<void>;
  protected loseAnim(_id: number): void | Promise<void> {}

  /** Asked by whoever plays without knowing the level. */
  get takesTouches(): boolean {
    return this.state === 'waitTouch';
  }

  // ---- start -------------------------------------------------------------------------------------

  override onLoad(): void {
    super.onLoad();
    this.named('blackMask').active = true;
    this.initTimer();
  }

  override onAssetLoadedAllFinishHandle(): void {
    this.setTips(this.config);
    this.initSk();
    this.init();
  }

  protected init(): void {
    this.initNodeEvent(this.named('imgNode'));
    for (const [name, act] of Object.entries(this.holds)) this.addLongTouchEvent(this.named(name), act as () => void);
    this.initCountDown();
  }

  protected get config(): readonly PartRow[] {
    return (this.table.rows ?? []) as PartRow[];
  }

  protected row(id: number): PartRow | undefined {
    return this.config.findLast(row => Number(row.id) === id);
  }

  // ---- boxes -------------------------------------------------------------------------------------

  /** Every thing below `root` with a child "move" or "click" becomes a box. */
  protected initNodeEvent(root: Node): void {
    for (const [index, child] of [...root.children].entries()) {
      child.zIndex = index;
      const moves = child.child('move') !== undefined;
      if (moves || child.child('click')) {
        this.#homes.set(child, { position: child.position, zIndex: index });
        const own = Object.assign(new Node('clickBox'), { width: child.width, height: child.height });
        child.add(own);
        if (!child.get(BlockInput)) child.put(new BlockInput());
        this.addTouchEvent(child, moves);
      }
      this.initNodeEvent(child);
    }
  }

  protected addTouchEvent(box: Node, moves: boolean): void {
    box.on('touchStart', (touch: Touch) => this.#startTouch(touch), this);
    if (moves) box.on('touchMove', (touch: Touch) => this.#moveTouch(box, touch), this);
    box.on('touchEnd', (touch: Touch) => this.#endTouch(box, touch), this);
    box.on('touchCancel', (touch: Touch) => this.#endTouch(box, touch), this);
  }

  #startTouch(touch: Touch): void {
    if (this.#curTouchId !== -1) return;
    this.#curTouchId = touch.id;
    if (this.state === 'waitTouch') this.#startTouchPos = touch.at;
  }

  #moveTouch(box: Node, touch: Touch): void {
    if (touch.id !== this.#curTouchId || this.state !== 'waitTouch') return;
    box.zIndex = DRAGGED;
    box.x += touch.delta.x;
    box.y += touch.delta.y;
    const [dx, dy] = [touch.at.x - this.#startTouchPos.x, touch.at.y - this.#startTouchPos.y];
    if (this.#lifted !== box && Math.max(Math.abs(dx), Math.abs(dy)) > LIFT_REACH) {
      this.#lifted = box;
      const inHand = box.child('sp');
      if (inHand) inHand.active = true;
      this.#boxOf(box).lifted?.();
    }
  }

  #endTouch(box: Node, touch: Touch): void {
    if (touch.id !== this.#curTouchId) return;
    this.#curTouchId = -1;
    if (this.state === 'waitTouch') this.handleTouchNode(box, touch);
  }

  #boxOf(node: Node): Box<NodeName<S>> {
    return (this.boxes as Record<string, Box<NodeName<S>> | undefined>)[node.name] ?? { uses: [] };
  }

  /** A finger lifted from a box: the first use that fits happens, and a thing that was carried otherwise goes home. */
  protected handleTouchNode(box: Node, touch: Touch): void {
    const moved = { x: touch.at.x - this.#startTouchPos.x, y: touch.at.y - this.#startTouchPos.y };
    const use = usesOf(this.#boxOf(box)).find(one => this.#fits(one, box, moved));
    if (use) this.#use(box, use);
    else if (box.child('move')) this.back(box);
  }

  #fits(use: Use<NodeName<S>>, box: Node, moved: Point): boolean {
    const length = Math.hypot(moved.x, moved.y);
    if (use.beyond !== undefined && length <= use.beyond) return false;
    if (use.id !== undefined && !use.unchecked && !this.check(use.id)) return false;
    if (use.onto) return this.meet(box.name as NodeName<S>, use.onto);
    if (use.swipe) return WAYS[use.swipe](moved);
    if (length >= (use.tap ?? TAP_REACH)) return false;
    if (use.doubleTap === undefined || this.#firstTaps.delete(use.doubleTap)) return true;
    const first = use.doubleTap;
    this.#firstTaps.add(first);
    this.after(DOUBLE_TAP_SECONDS, () => this.#firstTaps.delete(first));
    return false;
  }

  async #use(box: Node, use: Use<NodeName<S>>): Promise<void> {
    if (!use.stays) box.active = false;
    this.#lifted = undefined;
    this.click();
    const change = use.does?.();
    if (change) {
      this.state = 'checkWin';
      await change;
    }
    if (use.id !== undefined) this.do(use.id);
    else if (change) this.state = 'waitTouch';
  }

  /** The part, trap or step of that number happens. */
  protected do(id: number): void {
    if (this.partIds.includes(id)) this.completed.add(id);
    this.tipHelper?.delete(id);
    this.state = 'checkWin';
    this.partAnim(id);
  }

  /** A thing that is held for a second. Sliding on it does not matter. */
  protected addLongTouchEvent(node: Node, act: () => void): void {
    const letGo = () => this.state === 'waitTouch' && node.stopTweens();
    const hold = () => {
      if (this.state !== 'waitTouch') return;
      node.stopTweens();
      tween(node)
        .wait(HOLD_SECONDS)
        .call(() => {
          this.#curTouchId = -1; // hidden by what happens now, a box never hears of the finger's end
          this.click();
          act();
        })
        .start();
    };
    node.on('touchStart', hold, this);
    node.on('touchEnd', letGo, this);
    node.on('touchCancel', letGo, this);
  }

  /** Flies home, and looks as before. */
  protected back(box: Node): void {
    const home = this.#homes.get(box)!;
    tween(box)
      .to(distance(box.position, home.position) / this.speed, home.position)
      .call(() => this.#atHome(box))
      .start();
  }

  /** After a revive: the thing is where it was at the start. */
  protected putBack(...names: NodeName<S>[]): void {
    for (const name of names) {
      const box = this.at(name);
      box.position = this.#homes.get(box)!.position;
      box.active = true;
      this.#atHome(box);
    }
  }

  #atHome(box: Node): void {
    box.zIndex = this.#homes.get(box)!.zIndex;
    const inHand = box.child('sp');
    if (inHand) inHand.active = false;
    if (this.#lifted === box) this.#lifted = undefined;
    this.#boxOf(box).putBack?.();
  }

  /** Speaks a part's line, or its second one. */
  protected itemSound(id: number, line: 1 | 2 = 1): Promise<void> {
    return this.speak((line === 1 ? `${id}` : `${id}_2`) as LineName<S>);
  }

  // ---- parts -------------------------------------------------------------------------------------

  protected get partIds(): readonly number[] {
    if (typeof this.partInfo === 'number') return Array.from({ length: this.partInfo }, (_, i) => i + 1);
    return Object.keys(this.partInfo).map(Number);
  }

  /** Whether a part can be done now. */
  protected check(id: number): boolean {
    const { precondition = [], obstacle = [] } =
      (typeof this.partInfo === 'number' ? undefined : this.partInfo[id]) ?? {};
    return (
      precondition.every(one => this.completed.has(one)) &&
      !obstacle.some(one => this.completed.has(one)) &&
      !this.completed.has(id)
    );
  }

  /** After each part: wins when all are done. */
  protected checkWin(): void {
    if (this.partIds.every(id => this.completed.has(id))) {
      this.state = 'over';
      this.winAnim();
    } else this.state = 'waitTouch';
  }

  protected updateProgress(): void {
    const [done, all] = [this.completed.size, this.partIds.length];
    const words = this.dict.get('progressLbl')?.get(Label);
    if (words) words.text = `（${done}/${all}）`;
    const bar = this.dict.get('progressMask');
    if (bar) bar.width = (400 * done) / all;
    const count = this.dict.get('labProgress')?.get(Label);
    if (count) count.text = `${10 * done} / ${10 * all}`;
  }

  protected nextStep(): void {
    this.step++;
  }

  // ---- endings -----------------------------------------------------------------------------------

  async suc(delay = 1): Promise<void> {
    this.state = 'over';
    await this.wait(delay);
    this.playRight(undefined, 1);
  }

  async fail(delay = 0, final = true): Promise<void> {
    this.state = 'over';
    await this.wait(delay);
    if (final) this.playError(undefined, 1);
    else this.playErrorOnce(undefined, 1);
  }

  /** The trap's fail tip and the offer to go on. `restore` undoes what the trap did. */
  protected loseWithRevive(trap: number, restore: () => void): Promise<void> {
    return this.offerRevive(this.row(trap)?.errorTips ?? '', () => {
      this.setTips(this.config);
      for (const id of this.completed) this.tipHelper!.delete(id);
      restore();
      this.state = 'waitTouch';
    });
  }

  // ---- the level's own countdown -----------------------------------------------------------------

  protected initTimer(): void {
    const label = this.dict.get('lblTime');
    if (!label) return;
    label.get(Label)!.text = `时间:${this.resultTime}`;
    label.active = this.useCountDown;
  }

  protected initCountDown(): void {
    const label = this.dict.get('lblTime');
    if (!label || !this.useCountDown || this.resultTime <= 0) return;
    label.opacity = 255;
    this.every(1, () => {
      if (this.state === 'over' || label.opacity === 0) return;
      this.resultTime--;
      if (this.resultTime > 0) label.get(Label)!.text = `时间:${this.resultTime}`;
      else {
        label.opacity = 0;
        this.fail(2);
      }
    });
  }
}
