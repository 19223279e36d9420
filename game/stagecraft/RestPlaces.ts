// Remembers where things belong, their homes, and lets them fly there. A finger can catch them on the way.

import { distance, type Point } from '../../engine/geometry.ts';
import type { Node } from '../../engine/node.ts';
import { type Easing, type Tween, tween } from '../../engine/tween.ts';
import { lower } from './inHand.ts';
import { refill } from './remember.ts';

interface Home {
  readonly position: Point;
  /** Where the level has put the thing. Its home may be elsewhere, if the player has left it there. */
  readonly laid: Point;
  readonly zIndex: number;
  /** Its place among things of the same `zIndex`. */
  readonly siblingIndex: number;
}

export class RestPlaces {
  readonly #homes = new Map<Node, Home>();
  readonly #flights = new Map<Node, Tween<Node>>();
  /** Called when a thing has come home. */
  readonly #arrived: (thing: Node) => void;

  constructor(arrived: (thing: Node) => void) {
    this.#arrived = arrived;
  }

  /** The thing belongs where it is now. */
  add(thing: Node): void {
    const { position, zIndex, siblingIndex } = thing;
    this.#homes.set(thing, { position, laid: position, zIndex, siblingIndex });
  }
  has(thing: Node): boolean {
    return this.#homes.has(thing);
  }
  get things(): readonly Node[] {
    return [...this.#homes.keys()];
  }
  of(thing: Node): Point {
    return this.#homes.get(thing)!.position;
  }
  /** How far a thing is from home. */
  away(thing: Node): number {
    return distance(thing.position, this.of(thing));
  }

  /** How far a thing is from where the level has put it. */
  displaced(thing: Node): number {
    return distance(thing.position, this.#homes.get(thing)?.laid ?? thing.position);
  }

  /** Lets a thing fly home. Only there it looks as before: a change under a finger would count as an answer to the touch. */
  fly(thing: Node, seconds: number, easing?: Easing): Promise<void> {
    const arrive = () => this.#arrive(thing);
    const flight = tween(thing).to(seconds, this.of(thing), easing).call(arrive).start();
    this.#flights.set(thing, flight);
    return flight.done();
  }
  /** Stops the flight of a thing. False when it was lying still. */
  stop(thing: Node): boolean {
    this.#flights.get(thing)?.stop();
    return this.#flights.delete(thing);
  }
  /** Puts a thing home at once. */
  put(thing: Node): void {
    thing.position = this.of(thing);
    this.#arrive(thing);
  }
  #arrive(thing: Node): void {
    this.#flights.delete(thing);
    this.layBack(thing);
    this.#arrived(thing);
  }
  /** Puts a thing behind those again behind which it lay. */
  layBack(thing: Node): void {
    lower(thing);
    const { zIndex, siblingIndex } = this.#homes.get(thing)!;
    if (thing.zIndex === zIndex) return;
    thing.zIndex = zIndex;
    thing.siblingIndex = siblingIndex;
  }

  /** A thing belongs there from now on. Something else moves it there. */
  expect(thing: Node, position: Point): void {
    this.#homes.set(thing, { ...this.#homes.get(thing)!, position, laid: position });
  }
  /** Gives a thing a new home, and puts it there. */
  move(thing: Node, position: Point): void {
    const home = this.#homes.get(thing)!;
    const isLeft = distance(thing.position, position) < 1;
    this.#homes.set(thing, { ...home, position, laid: isLeft ? home.laid : position });
    this.stop(thing);
    this.put(thing);
  }
  /** Two things change places for good. */
  async exchange(one: Node, other: Node, seconds: number): Promise<void> {
    const [home, there] = [this.#homes.get(one)!, this.#homes.get(other)!];
    this.#homes.set(one, there).set(other, home);
    await Promise.all([one, other].map(thing => this.fly(thing, seconds, 'sineInOut')));
  }

  remember(): () => void {
    const homes = new Map(this.#homes);
    return () => void refill(this.#homes, homes);
  }
}
