// A window onto something larger. The finger moves it, or code does.

import { Component } from '../component.ts';
import { distance, type Point } from '../geometry.ts';
import type { Node } from '../node.ts';
import { stage } from '../stage.ts';
import { TOUCH_KINDS, type Touch, takersAt } from '../touch.ts';
import { Axis } from './axis.ts';
import { Button } from './button.ts';
import { Layout } from './layout.ts';

/** A finger that trembles less than this still taps. */
const TREMBLE_UNITS = 8;
/** One that goes further than this, whichever way, wants to scroll: it taps nothing, even where the content stays. */
const LONGEST_TAP = 30;
const SPRING_SECONDS = 0.3;

/**
 * Scrolls `content` inside its parent. Its node tells "scrolling" at each movement and "scroll-ended" when all is still.
 * Other listeners on the node or in the content get the same touches.
 */
export class ScrollView extends Component {
  static override readonly copied: readonly string[] = [
    'content',
    'horizontal',
    'vertical',
    'inertia',
    'elastic',
    'cancelsButtons',
  ];

  /** Runs on after a flick. */
  inertia = true;
  /** Gives way when it is pulled over its edge, and springs back. */
  elastic = true;
  /** A button under the finger no longer clicks once the content scrolls. */
  cancelsButtons = true;
  protected readonly x = new Axis(this, 'x');
  protected readonly y = new Axis(this, 'y');
  readonly #axes = [this.x, this.y];
  #content: Node | undefined;
  #finger: number | undefined;
  #dragging = false;
  #moving = false;

  /** The node that is scrolled: the child of that name, unless the prefab gives another node. */
  get content(): Node {
    this.#content ??= this.node.child('content');
    if (!this.#content) throw new Error(`"${this.node.name}" has no content to scroll`);
    return this.#content;
  }
  set content(content: Node) {
    this.#content = content;
  }

  // ---- the finger's directions; switching one off stops it there and then -------------------------

  get horizontal(): boolean {
    return this.x.on;
  }
  set horizontal(on: boolean) {
    this.#switch(this.x, on);
  }

  get vertical(): boolean {
    return this.y.on;
  }
  set vertical(on: boolean) {
    this.#switch(this.y, on);
  }

  // ---- moved by code: offsets are distances from the left and the upper edge -----------------------

  get offset(): Point {
    return { x: this.x.offset, y: this.y.offset };
  }

  get largestOffset(): Point {
    this.refresh();
    return { x: this.x.largest, y: this.y.largest };
  }

  /** To an offset, as far as there is room. A direction that is not given stays. */
  scrollTo({ x, y }: Partial<Point>, seconds = 0): void {
    this.refresh();
    if (this.#dragging) this.#halt();
    const time = this.awake ? seconds : 0; // nobody sees it move
    if (x !== undefined) this.x.glideTo(x, time);
    if (y !== undefined) this.y.glideTo(y, time);
    this.settle();
  }

  /** To a share of the way: 0 is the left or upper end, 1 the other. */
  scrollToShare({ x, y }: Partial<Point>, seconds = 0): void {
    const largest = this.largestOffset;
    this.scrollTo(
      { x: x === undefined ? undefined : x * largest.x, y: y === undefined ? undefined : y * largest.y },
      seconds,
    );
  }

  scrollToStart(seconds = 0): void {
    this.#scrollToEnds(0, seconds);
  }

  scrollToEnd(seconds = 0): void {
    this.#scrollToEnds(1, seconds);
  }

  /** Brings something in the content into the window. False when it is there already. */
  show(thing: Node, seconds = 0): boolean {
    this.refresh();
    const window = this.content.parent!;
    const [box, place] = [window.box, window.toLocal(thing.worldMiddle)];
    const outside = (at: number, from: number, size: number, own: number) =>
      at - own / 2 < from || at + own / 2 > from + size ? at - from - size / 2 : 0;
    const across = this.x.loose ? outside(place.x, box.x, box.width, thing.width) : 0;
    const down = this.y.loose ? outside(place.y, box.y, box.height, thing.height) : 0;
    if (!across && !down) return false;
    this.scrollTo({ x: this.x.offset + across, y: this.y.offset - down }, seconds);
    return true;
  }

  scrollBy(x: number, y: number): void {
    this.scrollTo({ x: x ? this.x.offset + x : undefined, y: y ? this.y.offset + y : undefined });
  }

  /** The mouse wheel over the view. What only moves sideways takes either way. */
  turnWheel(x: number, y: number): void {
    if (this.y.loose) this.scrollBy(this.x.loose ? x : 0, y);
    else if (this.x.loose) this.scrollBy(x || y, 0);
  }

  /** Puts the content at a place in its parent, at once and wherever that is. */
  setContentPosition(place: Point): void {
    this.refresh();
    this.#halt();
    this.content.position = place;
    this.moved();
    this.rest();
  }

  /** Stops where it is. A finger on it must be laid down anew. */
  stop(): void {
    this.#halt();
    this.rest();
  }

  // ---- what happens ----------------------------------------------------------------------------------

  override onEnable(): void {
    const { node } = this;
    node.on('touchStart', this.#press, this);
    node.on('touchMove', this.#follow, this);
    node.on('touchEnd', this.#release, this);
    node.on('touchCancel', this.#release, this);
    this.content.on('resized', this.#fit, this);
    this.#fit();
    this.settle();
  }

  override onDisable(): void {
    for (const kind of TOUCH_KINDS) this.node.off(kind, undefined, this);
    this.content.off('resized', undefined, this);
    this.stop();
  }

  override lateUpdate(): void {
    this.#fit();
  }

  /** @internal */
  moved(): void {
    this.#moving = true;
    this.node.emit('scrolling', this);
  }

  /** @internal Without a finger or a movement, comes to rest: from beyond an edge it springs back first. */
  settle(): void {
    if (this.#finger !== undefined) return;
    for (const axis of this.#axes) {
      if (axis.on && !axis.gliding) axis.glideTo(this.restingPlace(axis), SPRING_SECONDS);
    }
    if (!this.#busy) this.rest();
  }

  /** Counts what was added to the content since the last frame. */
  protected refresh(): void {
    const layout = this.content.get(Layout);
    if (layout?.enabled) layout.arrange();
    this.#fit();
  }

  /** Whether a finger may take hold of the content now. */
  protected get free(): boolean {
    return this.x.loose || this.y.loose;
  }

  /** A finger moves the content. */
  protected get scrolling(): boolean {
    return this.#dragging;
  }

  protected restingPlace(axis: Axis): number {
    return axis.within(axis.offset);
  }

  /** The finger has let go of what it dragged. */
  protected fling(): void {
    if (!this.inertia) return;
    this.x.coast();
    this.y.coast();
  }

  /** Lets the content run on without the finger. */
  protected letGo(): void {
    const flung = this.#dragging;
    this.#finger = undefined;
    this.#dragging = false;
    if (flung) this.fling();
    this.settle();
  }

  protected rest(): void {
    if (!this.#moving) return;
    this.#moving = false;
    this.node.emit('scroll-ended', this);
  }

  get #busy(): boolean {
    return this.#finger !== undefined || this.x.gliding || this.y.gliding;
  }

  #press(touch: Touch): void {
    if (this.#finger !== undefined || !this.free) return;
    this.#finger = touch.id;
    this.x.catch();
    this.y.catch();
  }

  #follow(touch: Touch): void {
    if (distance(touch.at, touch.startAt) > LONGEST_TAP) this.#letGoOfButtons(touch);
    if (touch.id !== this.#finger || (!this.#dragging && !this.#begins(touch))) return;
    const window = this.content.parent!;
    const now = window.toLocal(touch.at);
    const before = window.toLocal({ x: touch.at.x - touch.delta.x, y: touch.at.y - touch.delta.y });
    this.x.pull(now.x - before.x);
    this.y.pull(now.y - before.y);
  }

  /** A drag scrolls when it goes mostly the way that the content can go: across, it may lift a card. */
  protected scrolls({ at, startAt }: Touch): boolean {
    const [across, up] = [Math.abs(at.x - startAt.x), Math.abs(at.y - startAt.y)];
    const sideways = this.x.loose && across > TREMBLE_UNITS && across >= up;
    return sideways || (this.y.loose && up > TREMBLE_UNITS && up >= across);
  }

  #begins(touch: Touch): boolean {
    if (!this.scrolls(touch)) return false;
    this.x.stop();
    this.y.stop();
    this.#dragging = true;
    this.#letGoOfButtons(touch);
    return true;
  }

  #letGoOfButtons({ target }: Touch): void {
    if (!this.cancelsButtons) return;
    for (let node: Node | undefined = target; node && node !== this.node; node = node.parent) {
      for (const button of node.getAll(Button)) button.letGo();
    }
  }

  #release(touch: Touch): void {
    if (touch.id !== this.#finger) return;
    if (!touch.lifted) this.#dragging = false; // nobody has flung it
    this.letGo();
  }

  #halt(): void {
    this.x.stop();
    this.y.stop();
    this.#finger = undefined;
    this.#dragging = false;
  }

  #switch(axis: Axis, on: boolean): void {
    if (axis.on === on) return;
    axis.on = on;
    if (!this.awake) return;
    if (on) this.#fit();
    else axis.stop();
    if (!this.x.on && !this.y.on) this.#halt();
    this.settle();
  }

  #scrollToEnds(share: number, seconds: number): void {
    this.refresh();
    this.scrollToShare({ x: this.x.used ? share : undefined, y: this.y.used ? share : undefined }, seconds);
  }

  #fit(): void {
    for (const axis of this.#axes) {
      if (!axis.fit() || this.#busy) continue;
      axis.offset = this.restingPlace(axis);
      this.rest();
    }
  }
}

/** A component that the mouse wheel moves. */
interface Wheeled extends Component {
  turnWheel(x: number, y: number, place: Point): void;
}
const isWheeled = (part: Component): part is Wheeled => part.awake && 'turnWheel' in part;

/** Turns the mouse wheel over a place on the screen. */
export function turnWheelAt(place: Point, x: number, y: number): void {
  let [node]: (Node | undefined)[] = [...takersAt(stage.root, place)];
  while (node && !node.components.some(isWheeled)) node = node.parent;
  node?.components.find(isWheeled)?.turnWheel(x, y, place);
}
