// The scene is a tree of nodes: each has a name, a place and a size; components make it something.

import type { Component } from './component.ts';
import { attempt } from './errors.ts';
import { Events, type Handler } from './events.ts';
import {
  apply,
  type Box,
  boxHolds,
  boxUnder,
  cornersOf,
  inverse,
  type Matrix,
  middleOf,
  type Point,
  times,
  union,
} from './geometry.ts';
import { Looking } from './look.ts';

// biome-ignore lint/suspicious/noExplicitAny: components have constructors of their own
type ClassOf<T> = abstract new (...args: any[]) => T;

let ids = 0;
let changed: Node[] = [];
let doomed: Node[] = [];
let unsorted: Node[] = [];
let alive = 0;
/** Nodes that are drawn elsewhere than they lie. */
const raised = new Set<Node>();

export class Node extends Looking {
  readonly id = ++ids;
  name: string;
  parent: Node | undefined;
  readonly components: Component[] = [];
  /** False once destroyed. */
  valid = true;
  /** On the stage, with every ancestor active. */
  live = false;
  #still = false;
  /** Touches on this node also reach what lies beneath it. */
  touchThrough = false;
  /** The view's drawing of this node. */
  drawn: unknown;
  #children: Node[] = [];
  #active = true;
  #z = 0;
  #ceiling: Node | undefined;
  #sorted = true;
  #fresh = false;
  /** From its own space to the screen, from the first question until it moves. Its ancestors know theirs as well. */
  #world: Matrix | undefined;
  #listeners: Events | undefined;
  #owned: Set<{ stop(): void }> | undefined;

  constructor(name = '') {
    super();
    this.name = name;
    alive++;
  }

  // ---- the tree ----------------------------------------------------------------------------------

  /** In drawing order: the last one is on top. */
  get children(): readonly Node[] {
    if (!this.#sorted) {
      this.#sorted = true;
      this.#children = [...this.#children].sort((a, b) => a.#z - b.#z);
    }
    return this.#children;
  }

  /** What is drawn below this node, from back to front: its children, but with raised nodes where they are seen. */
  get layers(): readonly Node[] {
    if (raised.size === 0) return this.children;
    return this.children.flatMap(child => {
      const below = [...raised].filter(one => one.#ceiling === child);
      return child.#ceiling ? below : [...below, child];
    });
  }

  /**
   * Raises the node: it is drawn right below that one, over all else, and no mask around it cuts it. It belongs where it was in
   * every other way. The parent of the other one has to hold this one as well.
   */
  get drawnUnder(): Node | undefined {
    return this.#ceiling;
  }
  set drawnUnder(ceiling: Node | undefined) {
    if (ceiling === this.#ceiling) return;
    this.#ceiling = ceiling;
    if (ceiling) raised.add(this);
    else raised.delete(this);
    this.changed();
  }

  add(child: Node, at?: Point): Node {
    child.setParent(this);
    if (at) child.position = at;
    return child;
  }

  /** The place relative to the parent stays, so the node may jump on the screen: see `moveTo`. */
  setParent(parent: Node | undefined): void {
    if (this.parent === parent || !this.valid) return;
    const before = this.parent;
    if (before) {
      before.#children = before.#children.filter(child => child !== this);
      before.changed();
    }
    this.parent = parent;
    this.#forgetWorld();
    if (parent) {
      if (this.#still !== parent.#still) this.still = parent.#still;
      parent.#children = [...parent.#children, this];
      parent.#disorder();
    }
    this.#settle();
  }

  /** Is drawn just before that sibling from now on. */
  putBehind(sibling: Node): void {
    const parent = this.parent!;
    const others = parent.#children.filter(child => child !== this);
    parent.#children = others.toSpliced(others.indexOf(sibling), 0, this);
    parent.#disorder();
  }

  /** To another parent, without moving on the screen. */
  moveTo(parent: Node): void {
    const place = this.worldPosition;
    this.setParent(parent);
    this.worldPosition = place;
  }

  removeAllChildren(): void {
    for (const child of this.#children) child.destroy();
  }

  child(name: string): Node | undefined {
    return this.children.find(child => child.name === name);
  }

  /** The node at a path of names, "step1/left". */
  find(path: string): Node | undefined {
    return path.split('/').reduce<Node | undefined>((node, name) => node?.child(name), this);
  }

  /** The node and all below it, each before its children, in drawing order. */
  all(): Node[] {
    const nodes: Node[] = [this];
    this.#addChildren(nodes);
    for (const one of raised) if (one !== this && one.isWithin(this) && !nodes.includes(one)) nodes.push(...one.all());
    return nodes;
  }
  #addChildren(nodes: Node[]): void {
    for (const child of this.layers) {
      nodes.push(child);
      child.#addChildren(nodes);
    }
  }

  /** Those of them that are live. */
  allLive(): Node[] {
    const nodes: Node[] = [];
    this.#addLive(nodes);
    return nodes;
  }
  #addLive(nodes: Node[]): void {
    if (!this.live) return;
    nodes.push(this);
    for (const child of this.children) child.#addLive(nodes);
  }

  /** It is this node, or belongs to it. */
  isWithin(other: Node): boolean {
    return this === other || this.parent?.isWithin(other) === true;
  }

  /** The nearest component of such a kind: the node's own, or that of something it lies in. */
  closest<T extends Component>(...kinds: readonly ClassOf<T>[]): T | undefined {
    for (let node: Node | undefined = this; node; node = node.parent) {
      const own = node.components.find((one): one is T => kinds.some(kind => one instanceof kind));
      if (own) return own;
    }
    return undefined;
  }

  get zIndex(): number {
    return this.#z;
  }
  set zIndex(z: number) {
    if (z === this.#z) return;
    this.#z = z;
    if (this.parent) this.parent.#disorder();
  }

  /** The place among the siblings, 0 being the lowest. */
  get siblingIndex(): number {
    return this.parent ? this.parent.children.indexOf(this) : 0;
  }
  set siblingIndex(index: number) {
    if (!this.parent) return;
    const others = this.parent.children.filter(child => child !== this);
    others.splice(Math.max(0, index), 0, this);
    this.parent.#children = others;
    this.parent.#disorder();
  }

  #disorder(): void {
    if (this.#sorted) unsorted.push(this);
    this.#sorted = false;
    this.changed();
  }

  // ---- life ----------------------------------------------------------------------------------------

  /** The node's own switch; `live` tells whether its ancestors are on as well. */
  get active(): boolean {
    return this.#active;
  }
  set active(active: boolean) {
    if (active === this.#active) return;
    this.#active = active;
    this.changed();
    this.#settle();
  }

  /** Its time stands still, and that of everything below it: all can be seen, and nothing moves by itself. */
  get still(): boolean {
    return this.#still;
  }
  set still(still: boolean) {
    this.#still = still;
    for (const child of this.#children) child.still = still;
  }

  /** Puts the node at the top of a running tree. */
  enterStage(): void {
    this.#wake();
  }

  #settle(): void {
    const live = this.valid && this.#active && (this.parent?.live ?? false);
    if (live) this.#wake();
    else this.#sleep();
  }

  #wake(): void {
    if (this.live || !this.valid) return;
    this.live = true;
    for (const component of [...this.components]) if (this.live) component._wake();
    for (const child of this.#children) if (this.live && child.#active && child.parent === this) child.#wake();
  }

  #sleep(): void {
    if (!this.live) return;
    this.live = false;
    for (const component of [...this.components]) component._sleep();
    for (const child of this.#children) if (!this.live) child.#sleep();
  }

  /** Hidden at once; off the tree at the end of the frame. */
  destroy(): void {
    if (!this.valid) return;
    this.#sleep();
    this.#end();
    doomed.push(this);
  }

  #end(): void {
    if (!this.valid) return;
    this.valid = false;
    alive--;
    this.drawnUnder = undefined;
    for (const one of raised) if (one.#ceiling === this) one.drawnUnder = undefined;
    this.stopTweens();
    this.#listeners = undefined;
    this.changed();
    for (const child of this.#children) child.#end();
  }

  #leave(): void {
    for (const component of this.components) component._finish();
    for (const child of this.#children) child.#leave();
  }

  /** Ties something to the node's life: it stops when the node goes. */
  own<T extends { stop(): void }>(thing: T): T {
    if (!this.#owned) this.#owned = new Set();
    this.#owned.add(thing);
    return thing;
  }

  disown(thing: { stop(): void }): void {
    this.#owned?.delete(thing);
  }

  /** Stops every movement, wait and chain of this node. What was to follow does not happen. */
  stopTweens(): void {
    const owned = this.#owned;
    this.#owned = undefined;
    for (const thing of owned ?? []) thing.stop();
  }

  // ---- components ----------------------------------------------------------------------------------

  /** Adds a component. On a live node it is loaded and enabled when this returns. */
  put<T extends Component>(component: T, given: Partial<T> = {}): T {
    component.node = this;
    Object.assign(component, given);
    this.components.push(component);
    this.changed();
    if (this.live) component._wake();
    return component;
  }

  get<T extends Component>(kind: ClassOf<T>): T | undefined {
    const { components } = this;
    for (let i = 0; i < components.length; i++) if (components[i] instanceof kind) return components[i] as T;
    return undefined;
  }

  getAll<T extends Component>(kind: ClassOf<T>): T[] {
    return this.components.filter((component): component is T => component instanceof kind);
  }

  remove(component: Component): void {
    const index = this.components.indexOf(component);
    if (index < 0) return;
    this.components.splice(index, 1);
    component._finish();
    this.changed();
  }

  // ---- listeners -----------------------------------------------------------------------------------

  on(event: string, handler: Handler, receiver?: unknown): void {
    if (!this.#listeners) this.#listeners = new Events();
    this.#listeners.on(event, handler, receiver);
  }
  off(event: string, handler?: Handler, receiver?: unknown): void {
    this.#listeners?.off(event, handler, receiver);
  }
  emit(event: string, ...args: unknown[]): void {
    this.#listeners?.emit(event, ...args);
  }
  hears(event: string): boolean {
    return this.#listeners?.hears(event) ?? false;
  }

  // ---- places --------------------------------------------------------------------------------------

  get position(): Point {
    return { x: this.x, y: this.y };
  }
  set position({ x, y }: Point) {
    this.x = x;
    this.y = y;
  }

  /** Both ways at once. Reading gives the horizontal one. */
  get scale(): number {
    return this.scaleX;
  }
  set scale(scale: number) {
    this.scaleX = scale;
    this.scaleY = scale;
  }

  /** From the node's own space to its parent's. */
  get matrix(): Matrix {
    const turn = (this.angle * Math.PI) / 180;
    const [cos, sin] = turn === 0 ? [1, 0] : [Math.cos(turn), Math.sin(turn)];
    return [cos * this.scaleX, sin * this.scaleX, -sin * this.scaleY, cos * this.scaleY, this.x, this.y];
  }

  get worldMatrix(): Matrix {
    return (this.#world ??= this.parent ? times(this.parent.worldMatrix, this.matrix) : this.matrix);
  }

  #forgetWorld(): void {
    if (!this.#world) return;
    this.#world = undefined;
    for (const child of this.#children) child.#forgetWorld();
  }

  /** A point relative to the node's anchor, as a place on the screen. */
  toWorld(point: Point): Point {
    return apply(this.worldMatrix, point);
  }

  toLocal(point: Point): Point {
    return apply(inverse(this.worldMatrix), point);
  }

  /** The middle of its box on the stage, wherever its anchor is. */
  get worldMiddle(): Point {
    return this.toWorld(middleOf(this.box));
  }
  get worldPosition(): Point {
    return this.toWorld({ x: 0, y: 0 });
  }
  set worldPosition(point: Point) {
    this.position = this.parent ? this.parent.toLocal(point) : point;
  }

  /** The node's own rectangle, relative to its anchor. */
  get box(): Box {
    return { x: -this.anchorX * this.width, y: -this.anchorY * this.height, width: this.width, height: this.height };
  }

  /** Its corners on the screen: scale and angle count. */
  worldCorners(): Point[] {
    const matrix = this.worldMatrix;
    return cornersOf(this.box).map(corner => apply(matrix, corner));
  }

  /** The upright box on the screen around the node and all its active descendants. */
  worldBox(): Box {
    let box = boxUnder(this.worldMatrix, this.box);
    for (const child of this.#children) if (child.#active && child.valid) box = union(box, child.worldBox());
    return box;
  }

  /** Whether a place on the screen lies in the node's own rectangle. */
  holds(point: Point): boolean {
    return boxHolds(this.box, this.toLocal(point));
  }

  // ---- for the view --------------------------------------------------------------------------------

  /** The pieces that it shows are not as they were. */
  repaints = true;
  override changed(): void {
    this.repaints = true;
    this.#renew();
  }

  override moved(): void {
    this.#forgetWorld();
    this.#renew();
  }

  #renew(): void {
    if (this.#fresh) return;
    this.#fresh = true;
    changed.push(this);
  }

  /** @internal Takes the destroyed nodes off the tree and puts children in order. */
  static tidy(): void {
    const gone = doomed;
    doomed = [];
    for (const node of gone) {
      const parent = node.parent;
      if (parent) {
        parent.#children = parent.#children.filter(child => child !== node);
        parent.changed();
      }
      attempt(() => node.#leave());
      node.parent = undefined;
      node.#forgetWorld();
    }
    const mixed = unsorted;
    unsorted = [];
    for (const node of mixed) node.children;
  }

  /** @internal The nodes changed since the last call. */
  static takeChanged(): Node[] {
    const nodes = changed;
    changed = [];
    for (const node of nodes) node.#fresh = false;
    return nodes;
  }

  /** @internal */
  static count(): number {
    return alive;
  }

  /** @internal */
  static forget(): void {
    changed = [];
    doomed = [];
    unsorted = [];
    raised.clear();
    alive = 0;
  }
}
