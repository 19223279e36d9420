// Fingers. A touch goes to the topmost node under it that listens, then climbs to that node's ancestors;
// moves and the end follow the node that took the start, wherever the finger is.

import { Component } from './component.ts';
import { events } from './events.ts';
import { boxUnder, type Point } from './geometry.ts';
import { Mask } from './mask.ts';
import type { Node } from './node.ts';
import { Skeleton } from './skeleton.ts';
import { Sprite } from './sprite.ts';

export type TouchKind = 'touchStart' | 'touchMove' | 'touchEnd' | 'touchCancel';
export const TOUCH_KINDS = ['touchStart', 'touchMove', 'touchEnd', 'touchCancel'] as const;

/** A touch as a listener hears of it. Places are on the screen, in design units. */
export class Touch {
  /** No other touch has the same number, whatever the phone calls its fingers. */
  readonly id: number;
  readonly kind: TouchKind;
  readonly at: Point;
  readonly startAt: Point;
  /** The movement since the last event. */
  readonly delta: Point;
  /** How many fingers are down. */
  readonly fingers: number;
  /** The node that took the touch. */
  readonly target: Node;
  /** In an end or a cancel: whether the player has lifted the finger. Otherwise nobody has done anything. */
  readonly lifted: boolean;
  /** @internal */
  stopped = false;
  /** @internal */
  through = false;

  constructor(finger: Finger, kind: TouchKind, target: Node, delta: Point, fingers: number, lifted: boolean) {
    this.id = finger.id;
    this.kind = kind;
    this.at = { ...finger.at };
    this.startAt = finger.startAt;
    this.delta = delta;
    this.fingers = fingers;
    this.target = target;
    this.lifted = lifted;
  }

  /** Ancestors do not hear of this event. */
  stop(): void {
    this.stopped = true;
  }

  /** In a touch start: it is for what lies beneath. Where something there takes it, this node hears no more of it. */
  letThrough(): void {
    this.through = true;
  }
}

/** Keeps every touch on its node's rectangle from the nodes beneath, and from the ancestors. */
export class BlockInput extends Component {}

interface Finger {
  readonly id: number;
  readonly startAt: Point;
  at: Point;
  /** For each node that took the touch: itself and the ancestors that hear of it. */
  takers: Node[][];
}

function listens(node: Node): boolean {
  for (const kind of TOUCH_KINDS) if (node.hears(kind)) return true;
  return false;
}
function blocks(node: Node): boolean {
  for (const part of node.components) if (part instanceof BlockInput && part.enabled) return true;
  return false;
}

/** Adds what takes touches at a place, topmost first. */
function addBoxesAt(node: Node, place: Point, found: Node[]): void {
  if (!node.live || node.get(Mask)?.cuts(place)) return;
  const { layers } = node;
  for (let i = layers.length - 1; i >= 0; i--) addBoxesAt(layers[i]!, place, found);
  if ((listens(node) || blocks(node)) && node.holds(place)) found.push(node);
}

/** The nodes at a place that take touches, topmost first. What is seen beside somebody comes before the empty edge of his box. */
export function* takersAt(root: Node, place: Point): Generator<Node> {
  const takers: Node[] = [];
  addBoxesAt(root, place, takers);
  const [top] = takers;
  const beside = top && isBeside(top, place) && takers.find(node => isSeenBehind(top, node, place));
  if (beside) yield beside;
  for (const node of takers) if (node !== beside) yield node;
}

/** A figure's box is there, but nothing of the figure. A picture with people on it is there as a whole. */
function isBeside(node: Node, place: Point): boolean {
  if (node.get(Sprite)?.frame) return false;
  const figures = node.all().flatMap(part => (part.live ? (part.get(Skeleton) ?? []) : []));
  return figures.length > 0 && !figures.some(figure => figure.covers(figure.node.toLocal(place)));
}
const sizeOf = (node: Node) => {
  const { width, height } = boxUnder(node.worldMatrix, node.box);
  return width * height;
};
const isSeenBehind = (top: Node, node: Node, place: Point): boolean =>
  sizeOf(node) < sizeOf(top) && !node.isWithin(top) && !top.isWithin(node) && !isBeside(node, place);

/** A thumb that lands so far beside a thing, where nothing else listens, has meant it. */
const MISS = 16;
/** The nearest places first: in the gap between two buttons the nearer one is meant. */
const AROUND = [MISS / 4, MISS / 2, MISS].flatMap(miss =>
  [0, 1, 2, 3, 4, 5, 6, 7].map(i => {
    const angle = (i * Math.PI) / 4;
    return { x: miss * Math.cos(angle), y: miss * Math.sin(angle) };
  }),
);
/** The places around a finger that it may have meant, so far away at most. */
export const besideThumb = ({ x, y }: Point, reach = MISS): readonly Point[] =>
  AROUND.map(by => ({ x: x + (by.x * reach) / MISS, y: y + (by.y * reach) / MISS }));

/** How far a finger has missed what it was meant for. */
function missOf(root: Node, place: Point): Point {
  const isHeard = (by: Point) => {
    const taker = takersAt(root, { x: place.x + by.x, y: place.y + by.y }).next().value;
    return taker !== undefined && listens(taker);
  };
  const none = { x: 0, y: 0 };
  return isHeard(none) ? none : (AROUND.find(isHeard) ?? none);
}

/** The event of a finger, before any node hears of it. */
export interface FingerEvent {
  readonly kind: TouchKind;
  readonly id: number;
  /** Missing where the finger has not moved since. */
  readonly at: Point | undefined;
}
export type Act = (event: FingerEvent) => void;

class Fingers {
  /** By the host's numbers, which may come again. */
  #down = new Map<number, Finger>();
  #touches = 0;
  /** Stands between the fingers and the nodes. `act` hands an event on: at once, later or never, and perhaps changed. */
  keeper: ((event: FingerEvent, act: Act) => void) | undefined;
  /** Called before anybody hears of a finger: the stage comes to that moment. */
  comes = (_begins: boolean) => {};

  start(root: Node, id: number, place: Point): void {
    this.comes(true);
    events.emit('touched'); // nothing of the host's lies over the stage
    this.#misses.set(id, missOf(root, place));
    const event = { kind: 'touchStart', id, at: this.#meant(id, place) } as const;
    this.#pass(event, finger => this.#start(root, finger.id, finger.at!));
  }
  move(id: number, place: Point): void {
    this.comes(false);
    const event = { kind: 'touchMove', id, at: this.#meant(id, place) } as const;
    this.#pass(event, finger => this.#move(finger.id, finger.at!));
  }
  /** A finger lifted outside the node that took it is a cancel. */
  end(id: number, place?: Point): void {
    this.comes(false);
    const event = { kind: 'touchEnd', id, at: place && this.#meant(id, place) } as const;
    this.#misses.delete(id);
    this.#pass(event, finger => this.#end(finger.id, finger.at));
  }
  /** The phone takes the finger away, as when somebody calls. */
  cancel(id: number): void {
    this.#misses.delete(id);
    this.#pass({ kind: 'touchCancel', id, at: undefined }, finger => this.#cancel(finger.id));
  }
  /** Something has come between the fingers and all that they touch. */
  cancelAll(): void {
    for (const id of new Set([...this.#misses.keys(), ...this.#down.keys()])) this.cancel(id);
  }

  /** How far fingers missed what they touch, as long as they are down. */
  readonly #misses = new Map<number, Point>();
  #meant(id: number, { x, y }: Point): Point {
    const miss = this.#misses.get(id) ?? { x: 0, y: 0 };
    return { x: x + miss.x, y: y + miss.y };
  }

  #pass(event: FingerEvent, act: Act): void {
    if (this.keeper) this.keeper(event, act);
    else act(event);
  }

  #start(root: Node, id: number, at: Point): void {
    if (this.#down.has(id)) this.#cancel(id);
    const finger: Finger = { id: ++this.#touches, startAt: { ...at }, at: { ...at }, takers: [] };
    this.#down.set(id, finger);
    const above: Node[] = [];
    const declined: Node[][] = [];
    for (const node of [...takersAt(root, at)]) {
      if (!node.live || above.some(taker => taker.isWithin(node))) continue; // heard of it by the climb
      above.push(node);
      const road = roadFrom(node);
      finger.takers.push(road);
      const touch = this.#send(finger, 'touchStart', road, { x: 0, y: 0 });
      if (touch?.through) declined.push(road);
      else if (!node.touchThrough) {
        finger.takers = finger.takers.filter(one => !declined.includes(one));
        break;
      }
    }
  }

  #move(id: number, at: Point): void {
    const finger = this.#down.get(id);
    if (!finger) return;
    const delta = { x: at.x - finger.at.x, y: at.y - finger.at.y };
    if (delta.x === 0 && delta.y === 0) return;
    finger.at = { ...at };
    this.#dropHidden(finger);
    for (const road of finger.takers) this.#send(finger, 'touchMove', road, delta);
  }

  #end(id: number, at?: Point): void {
    const finger = this.#down.get(id);
    if (!finger) return;
    if (at) this.#move(id, at);
    this.#dropHidden(finger);
    for (const road of finger.takers) {
      this.#send(finger, road[0]!.holds(finger.at) ? 'touchEnd' : 'touchCancel', road, { x: 0, y: 0 }, true);
    }
    this.#down.delete(id);
  }

  #cancel(id: number): void {
    const finger = this.#down.get(id);
    if (!finger) return;
    this.#move(id, finger.startAt); // nobody has let go of anything: what it carried is back where it was
    for (const road of finger.takers) this.#send(finger, 'touchCancel', road, { x: 0, y: 0 });
    this.#down.delete(id);
  }

  /** Every frame: a node hidden during its touch hears nothing more; its ancestors get a cancel. */
  sweep(): void {
    for (const finger of this.#down.values()) this.#dropHidden(finger);
  }

  clear(): void {
    this.#down.clear();
    this.#misses.clear();
    this.keeper = undefined;
  }

  /**
   * Whether a touch goes on, by its own number. Ask it before another finger is turned away: what a finger held may have gone,
   * and then nobody has heard of the end.
   */
  isDown(touch: number | undefined): boolean {
    return [...this.#down.values()].some(({ id }) => id === touch);
  }

  get count(): number {
    return this.#down.size;
  }

  #dropHidden(finger: Finger): void {
    const hidden = finger.takers.filter(([taker]) => !taker!.live);
    if (hidden.length === 0) return;
    finger.takers = finger.takers.filter(([taker]) => taker!.live);
    for (const [, ...ancestors] of hidden) this.#send(finger, 'touchCancel', ancestors, { x: 0, y: 0 });
  }

  #send(finger: Finger, kind: TouchKind, road: Node[], delta: Point, lifted = false): Touch | undefined {
    const [target] = road;
    if (!target) return;
    const touch = new Touch(finger, kind, target, delta, this.#down.size, lifted);
    for (const node of road) {
      if (node.live || node === target) node.emit(kind, touch);
      if (touch.stopped) break;
    }
    return touch;
  }
}

/** The node and the ancestors that hear of its touches: up to the first one that blocks. */
function roadFrom(node: Node): Node[] {
  const road: Node[] = [];
  for (let at: Node | undefined = node; at; at = at.parent) {
    if (at === node || listens(at)) road.push(at);
    if (blocks(at)) break;
  }
  return road;
}

export const fingers = new Fingers();
