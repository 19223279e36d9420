// Where things belong, and how they fly home. Whoever takes one on its way has it.

import { distance, type Point } from '../../engine/geometry.ts';
import type { Node } from '../../engine/node.ts';
import { type Easing, type Tween, tween } from '../../engine/tween.ts';
import { refill } from './remember.ts';

interface Home {
  readonly position: Point;
  /** Where the level has put it. The player may have left it elsewhere. */
  readonly laid: Point;
  readonly zIndex: number;
  /** Among those of the same height. */
  readonly siblingIndex: number;
}

export class RestPlaces {
  readonly #restPlaces = new Map<Node, Home>();
  readonly #flights = new Map<Node, Tween<Node>>();
  /** A thing lies where it belongs, and looks as it does there. */
  readonly #arrived: (thing: Node) => void;

  constructor(arrived: (thing: Node) => void) {
    this.#arrived = arrived;
  }

  /** It belongs where it is now. */
  add(thing: Node): void {
    const { position, zIndex, siblingIndex } = thing;
    this.#restPlaces.set(thing, { position, laid: position, zIndex, siblingIndex });
  }
  has(thing: Node): boolean {
    return this.#restPlaces.has(thing);
  }
  get things(): readonly Node[] {
    return [...this.#restPlaces.keys()];
  }
  of(thing: Node): Point {
    return this.#restPlaces.get(thing)!.position;
  }
  /** How far it is from there. */
  away(thing: Node): number {
    return distance(thing.position, this.of(thing));
  }

  /** How far the player has moved it, to stay or to wait there. */
  displaced(thing: Node): number {
    return distance(thing.position, this.#restPlaces.get(thing)?.laid ?? thing.position);
  }

  /** Once it is there, and not before, everything about it is as it was: whatever changes under a finger counts as an answer. */
  fly(thing: Node, seconds: number, easing?: Easing): Promise<void> {
    const arrive = () => this.#arrive(thing);
    const flight = tween(thing).to(seconds, this.of(thing), easing).call(arrive).start();
    this.#flights.set(thing, flight);
    return flight.done();
  }
  /** Somebody takes it on its way. False when it was lying still. */
  stop(thing: Node): boolean {
    this.#flights.get(thing)?.stop();
    return this.#flights.delete(thing);
  }
  /** It is there at once. */
  put(thing: Node): void {
    thing.position = this.of(thing);
    this.#arrive(thing);
  }
  #arrive(thing: Node): void {
    this.#flights.delete(thing);
    this.layBack(thing);
    this.#arrived(thing);
  }
  /** Behind what it lay behind. */
  layBack(thing: Node): void {
    const { zIndex, siblingIndex } = this.#restPlaces.get(thing)!;
    if (thing.zIndex === zIndex) return;
    thing.zIndex = zIndex;
    thing.siblingIndex = siblingIndex;
  }

  /** It belongs there from now on, and is on its way. */
  expect(thing: Node, position: Point): void {
    this.#restPlaces.set(thing, { ...this.#restPlaces.get(thing)!, position, laid: position });
  }
  /** It belongs somewhere else from now on. */
  move(thing: Node, position: Point): void {
    const home = this.#restPlaces.get(thing)!;
    const isLeft = distance(thing.position, position) < 1;
    this.#restPlaces.set(thing, { ...home, position, laid: isLeft ? home.laid : position });
    this.stop(thing);
    this.put(thing);
  }
  /** Two things change places for good. */
  async exchange(one: Node, other: Node, seconds: number): Promise<void> {
    const [home, there] = [this.#restPlaces.get(one)!, this.#restPlaces.get(other)!];
    this.#restPlaces.set(one, there).set(other, home);
    await Promise.all([one, other].map(thing => this.fly(thing, seconds, 'sineInOut')));
  }

  remember(): () => void {
    const homes = new Map(this.#restPlaces);
    return () => void refill(this.#restPlaces, homes);
  }
}
