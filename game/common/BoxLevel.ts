import { distance, type Point } from '../../engine/geometry.ts';
import { Node } from '../../engine/node.ts';
import { BlockInput, type Touch } from '../../engine/touch.ts';
import { tween } from '../../engine/tween.ts';
import { StoryLevel } from './StoryLevel.ts';
import type { NodeName, Scene } from './scene.ts';
import { isOn } from './shapes.ts';

export type Way = 'up' | 'down' | 'left' | 'right' | 'sideways' | 'any';

/** One use of a box: the gesture, what it does for the level, and what changes at once. */
export interface Use<Name extends string = string> {
  /** The part, step, prop or trap of the level that it stands for. Without one the use only changes the scene. */
  readonly id?: number;
  /** Dropped on this. */
  readonly onto?: Name;
  /** A tap, whose finger may wander so many units. */
  readonly tap?: number;
  /** Two taps. Boxes with the same word here share the first tap. */
  readonly doubleTap?: string;
  readonly swipe?: Way;
  /** Used whatever has been done before: traps, and steps that are no parts. */
  readonly unchecked?: true;
  /** Any other condition of the level. */
  readonly when?: () => boolean;
  /** The finger must have moved further than this. */
  readonly beyond?: number;
  /** The box stays where it is after its use. */
  readonly stays?: true;
  /** What changes at once. When it takes time, the level waits for it. */
  readonly does?: () => void | Promise<void>;
}

/** What a box is for. The first of several uses that fits counts. */
export type Box<Name extends string = string> = (Use<Name> | { readonly uses: readonly Use<Name>[] }) & {
  /** The scene's own picture of the thing goes when it is lifted, and comes back with it. */
  readonly lifted?: () => void;
  readonly putBack?: () => void;
};
const usesOf = <Name extends string>(box: Box<Name>) => ('uses' in box ? box.uses : [box]);

const LIFT_REACH = 5;
const SWIPE_REACH = 30;
const TAP_REACH = 15;
const DOUBLE_TAP_SECONDS = 0.3;
const HOLD_SECONDS = 1;
const DRAGGED = 99;

const WAYS: Readonly<Record<Way, (moved: Point) => boolean>> = {
  up: ({ y }) => y > SWIPE_REACH,
  down: ({ y }) => y < -SWIPE_REACH,
  left: ({ x }) => x < -SWIPE_REACH,
  right: ({ x }) => x > SWIPE_REACH,
  sideways: ({ x }) => Math.abs(x) > SWIPE_REACH,
  any: ({ x, y }) => Math.hypot(x, y) > SWIPE_REACH,
};

/**
 * A story with boxes: things to carry, tap, swipe and hold. One finger counts at a time; a thing dropped in the wrong
 * place flies home. Each level says in a table what its boxes do.
 */
export abstract class BoxLevel<S extends Scene = Scene> extends StoryLevel<S> {
  protected abstract readonly boxes: { readonly [box in NodeName<S>]?: Box<NodeName<S>> };
  /** Things to hold for a second. They need not be boxes. */
  protected readonly holds: { readonly [thing in NodeName<S>]?: () => void } = {};
  /** Units a second, on the way home. */
  speed = 800;
  readonly #homes = new Map<Node, { readonly position: Point; readonly zIndex: number }>();
  readonly #firstTaps = new Set<string>();
  #curTouchId = -1;
  #startTouchPos: Point = { x: 0, y: 0 };
  #lifted: Node | undefined;

  /** Whether a use is possible now. */
  protected allows(_use: Use<NodeName<S>>): boolean {
    return true;
  }
  /** A box was used as it should be. */
  protected used(_use: Use<NodeName<S>>, _box: Node): void {
    this.state = 'waitTouch';
  }

  /** Every thing below `root` with a child "move" or "click" becomes a box. */
  protected initNodeEvent(root: Node): void {
    for (const [index, child] of [...root.children].entries()) {
      child.zIndex = index;
      const moves = child.child('move') !== undefined;
      if (moves || child.child('click')) {
        this.#homes.set(child, { position: child.position, zIndex: index });
        child.add(Object.assign(new Node('clickBox'), { width: child.width, height: child.height }));
        if (!child.get(BlockInput)) child.put(new BlockInput());
        this.addTouchEvent(child, moves);
      }
      this.initNodeEvent(child);
    }
  }

  /** Starts what `holds` names. */
  protected initHolds(): void {
    for (const [name, act] of Object.entries(this.holds)) this.addLongTouchEvent(this.named(name), act as () => void);
  }

  // ---- the finger --------------------------------------------------------------------------------

  protected addTouchEvent(box: Node, moves: boolean): void {
    box.on('touchStart', (touch: Touch) => this.#startTouch(touch), this);
    if (moves) box.on('touchMove', (touch: Touch) => this.#moveTouch(box, touch), this);
    box.on('touchEnd', (touch: Touch) => this.#endTouch(box, touch), this);
    box.on('touchCancel', (touch: Touch) => this.#endTouch(box, touch), this);
  }

  /** The box answers no more fingers. */
  protected clearEvent(box: Node): void {
    for (const kind of ['touchStart', 'touchMove', 'touchEnd', 'touchCancel']) box.off(kind, undefined, this);
    const blocker = box.get(BlockInput);
    if (blocker) box.remove(blocker);
    box.zIndex = this.#homes.get(box)!.zIndex;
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
    if (this.#lifted === box || Math.max(Math.abs(dx), Math.abs(dy)) <= LIFT_REACH) return;
    this.#lifted = box;
    const inHand = box.child('sp');
    if (inHand) inHand.active = true;
    this.#boxOf(box).lifted?.();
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
    if (use.when?.() === false || (!use.unchecked && !this.allows(use))) return false;
    if (use.onto) return this.at(use.onto).live && isOn(box, this.at(use.onto));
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
    if (use.id !== undefined || change) this.used(use, box);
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

  // ---- home --------------------------------------------------------------------------------------

  /** Flies home, and looks as before. */
  protected back(box: Node): void {
    const home = this.#homes.get(box)!;
    tween(box)
      .to(distance(box.position, home.position) / this.speed, home.position)
      .call(() => this.#atHome(box))
      .start();
  }

  /** After a revive: the things are where they were at the start. */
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
}
