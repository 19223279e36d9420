// The player of the walkthroughs: `tap`, `drag` and the like on things by their names. It plays as a person does: each gesture
// waits until the level takes touches, and fails with a reason if the thing can't be seen or touched.

import { clock } from '../engine/clock.ts';
import { distance, middleOf, type Point } from '../engine/geometry.ts';
import { Label } from '../engine/label.ts';
import type { Node } from '../engine/node.ts';
import { ScrollView } from '../engine/widgets/index.ts';
import type { NodeName } from '../game/common/scene.ts';
import { LongShelf } from '../game/stagecraft/LongShelf.ts';
import type { Outcome, Room } from './room.ts';
import { hindrance, isUnderTool, onScreen, TOOL, touchPlace } from './sight.ts';

/** Moves the finger, and lets time pass: in a test, or in a real browser. */
export interface Hands {
  down(place: Point): Promise<void> | void;
  move(place: Point): Promise<void> | void;
  up(): Promise<void> | void;
  /** Lets that much time pass. */
  wait(seconds: number): Promise<void>;
  /** Two fingers around a place go apart, or come together. Not every hand has two. */
  pinch?(around: Point, factor: number): Promise<void>;
}

/** Gives up after this time, which is longer than any speech or ending. */
const PATIENCE_SECONDS = 60;
const LOOK_SECONDS = 0.1;
/** A person needs so long to see what has come of a tap. */
const SEE_SECONDS = 0.4;
/** Taps that are no further apart are on the same place. */
const THUMB_UNITS = 50;
const DRAG_STEPS = 6;
/** Things in a list are pulled up out of it before they go anywhere else. */
const LIFT_UNITS = 100;
export const SWIPE_UNITS = 130;
/** The most pulls at a list. The finger rests so long after each, so that the list does not run on. */
const TURNS = 40;
const SETTLE_SECONDS = 0.3;
const WARNED_SECONDS = 2;
/** This much of a thing may be cut off at the end of a list. */
const HIDDEN_UNITS = 20;

const SIDES = { left: [-1, 0], right: [1, 0], up: [0, 1], down: [0, -1] } as const;
export type Side = keyof typeof SIDES;

/** A thing that is seen, with its place from the middle of the screen. */
export interface SeenThing {
  readonly name: string;
  readonly x: number;
  readonly y: number;
  /** The parts that are seen on it, by name. */
  readonly shows: readonly string[];
}

/** A gesture of a walkthrough, by the names of what is touched. */
export interface Step {
  readonly gesture: 'tap' | 'double' | 'hold' | 'carry' | Side;
  readonly thing: string;
  /** Where it is let go: on a thing, or at a place from the middle of the screen. */
  readonly onto?: string | readonly [x: number, y: number];
  /** The finger holds it there until this is true. */
  readonly until?: (() => boolean) | undefined;
}

/** A level's walkthrough. `S` is its scene. */
export type Play<S = unknown> = (player: Player<NodeName<S>>) => Promise<void>;

export class Player<Name extends string = string> {
  readonly steps: string[] = [];
  protected readonly room: Room;
  readonly #hands: Hands;
  readonly #onStep: (step: string) => Promise<void> | void;
  /** The last tap. */
  #tapped: { readonly at: Point; readonly when: number } | undefined;

  constructor(room: Room, hands: Hands, onStep: (step: string) => Promise<void> | void = () => {}) {
    this.room = room;
    this.#hands = hands;
    this.#onStep = onStep;
  }

  /** Makes a gesture. All of them come by here: other kinds of players override this to do more, or something else. */
  protected make(_step: Step, act: () => Promise<void>): Promise<void> {
    return act();
  }

  tap(thing: Name): Promise<void> {
    return this.make({ gesture: 'tap', thing }, async () => this.#tapAt(await this.#aim(thing, 'tap')));
  }

  doubleTap(thing: Name): Promise<void> {
    return this.make({ gesture: 'double', thing }, async () => {
      const place = await this.#aim(thing, 'double-tap');
      for (let i = 0; i < 2; i++) {
        await this.#tapAt(place);
        await this.#hands.wait(0.05);
      }
    });
  }

  async #tapAt(place: Point): Promise<void> {
    await this.#hands.down(place);
    await this.#hands.wait(0.05);
    await this.#hands.up();
    this.#tapped = { at: place, when: clock.now() };
  }

  hold(thing: Name, seconds = 1.2): Promise<void> {
    return this.make({ gesture: 'hold', thing }, async () => {
      await this.#hands.down(await this.#reach(thing, 'hold'));
      await this.#hands.wait(seconds);
      await this.#hands.up();
    });
  }

  /** Zooms a picture, around a thing in it. */
  async pinch(thing: Name, factor = 2): Promise<void> {
    if (!this.#hands.pinch) throw new Error('this hand has only one finger');
    await this.#hands.pinch(await this.#reach(thing, 'pinch'), factor);
  }

  /**
   * Carries a thing until its middle is on that of the other, or on a place relative to the middle of the screen. With
   * `until` the finger holds it there for so long.
   */
  drag(thing: Name, onto: Name | readonly [x: number, y: number], until?: () => boolean): Promise<void> {
    return this.make({ gesture: 'carry', thing, onto, until }, () => this.#drag(thing, onto, until));
  }

  async #drag(thing: Name, onto: Name | readonly [x: number, y: number], until?: () => boolean): Promise<void> {
    const list = this.#find(thing)?.closest(ScrollView);
    if (list && typeof onto === 'string' && this.#find(onto)?.closest(ScrollView) === list) {
      await this.free(); // or the list is scrolled later, and the thing carried after that
      await this.#hands.wait(SETTLE_SECONDS); // a card that went lets the others glide
      await this.#bringInSight(this.#node(onto)); // both have to be seen
    }
    const reached = await this.#reach(thing, 'drag', `onto ${onto}`);
    const from = (await this.#whereItRests(this.#node(thing))) ?? reached;
    const start = this.#node(thing).worldMiddle;
    const goal =
      typeof onto === 'string' ? this.#node(onto).worldMiddle : this.room.level.toWorld({ x: onto[0], y: onto[1] });
    if (!onScreen(goal)) throw new Error(`"${onto}" is beside the screen`);
    if (isUnderTool(goal)) throw new Error(`"${onto}" is behind ${TOOL}`);
    const to = { x: goal.x + from.x - start.x, y: goal.y + from.y - start.y };
    const isLifted = this.#node(thing).closest(ScrollView) && to.y - from.y < LIFT_UNITS;
    await this.#stroke(from, to, until ?? this.#hears(thing), isLifted ? { x: from.x, y: from.y + LIFT_UNITS } : from);
  }
  /** Somebody may warn of a thing as it is lifted: nobody lets it go before he has heard that. */
  #hears(thing: Name): (() => boolean) | undefined {
    const lines = (this.room.component as { table?: { lines?: object } }).table?.lines ?? {};
    const since = clock.now();
    return `warn_${thing}` in lines || `lift_${thing}` in lines
      ? () => clock.now() > since + WARNED_SECONDS * 1000
      : undefined;
  }

  swipe(thing: Name, side: Side, units = SWIPE_UNITS): Promise<void> {
    return this.make({ gesture: side, thing }, async () => {
      const from = await this.#reach(thing, 'swipe', side);
      const [x, y] = SIDES[side];
      await this.#stroke(from, { x: from.x + x * units, y: from.y + y * units });
    });
  }

  /** A card that went lets the others glide: a person takes what he wants when he has seen where it lies now. */
  async #whereItRests(thing: Node): Promise<Point | undefined> {
    const shelf = thing.closest(LongShelf);
    if (!shelf) return undefined;
    await this.#hands.wait(0.1);
    await this.until(() => !shelf.isSliding, 'the cards do not rest');
    if (!touchPlace(thing)) await this.#bringInSight(thing);
    return touchPlace(thing);
  }

  async #stroke(down: Point, to: Point, until?: () => boolean, from = down): Promise<void> {
    await this.#hands.down(down);
    if (from !== down) await this.#hands.move(from);
    for (let i = 1; i <= DRAG_STEPS; i++) {
      await this.#hands.wait(0.03);
      const share = i / DRAG_STEPS;
      await this.#hands.move({ x: from.x + (to.x - from.x) * share, y: from.y + (to.y - from.y) * share });
    }
    await this.#hands.wait(0.03);
    if (until) await this.until(until, 'what the finger waits for does not come');
    await this.#hands.up();
  }

  /** Slides the finger from one place to another, perhaps by a third one, all from the middle of the screen. */
  async slide(
    from: readonly [x: number, y: number],
    to: readonly [x: number, y: number],
    by: readonly [x: number, y: number] = from,
  ): Promise<void> {
    await this.free();
    await this.#tell(`slide from ${from.map(Math.round)} to ${to.map(Math.round)}`);
    const place = ([x, y]: readonly [number, number]) => this.room.level.toWorld({ x, y });
    await this.#stroke(place(from), place(to), undefined, place(by));
  }

  async wait(seconds: number): Promise<void> {
    await this.#hands.wait(seconds);
  }

  /** The visible parts of the things in a group. */
  looksAt(group: Name): SeenThing[] {
    const { level } = this.room;
    return this.#node(group)
      .children.filter(thing => thing.live && thing.opacity > 0)
      .map(thing => ({
        name: thing.name,
        ...level.toLocal(thing.worldMiddle),
        shows: thing
          .all()
          .slice(1)
          .flatMap(part => (part.live ? part.name : [])),
      }));
  }

  sees(thing: Name): boolean {
    return this.#find(thing)?.live ?? false;
  }

  /** The words on a thing, or on the first of its parts that has some. */
  reads(thing: Name): string {
    for (const node of this.#node(thing).all()) {
      const label = node.live && node.get(Label);
      if (label) return label.text;
    }
    return '';
  }

  /** The level is won or lost, or offers a revive. */
  get isOver(): boolean {
    return this.room.outcome() !== undefined;
  }

  /** Waits until the level is won or lost, or offers a revive. */
  async outcome(): Promise<Outcome> {
    await this.until(() => this.room.outcome() !== undefined, 'the level does not end');
    return this.room.outcome()!;
  }

  /** Takes the revive that is offered. */
  async revive(): Promise<void> {
    const outcome = await this.outcome();
    if (outcome !== 'offered a revive') throw new Error(`the level is ${outcome}, and nobody offers a revive`);
    await this.#tell('revive');
    await this.room.revive();
  }

  /** Waits until `wish` is true, or fails with the complaint. */
  async until(wish: () => boolean, complaint: string): Promise<void> {
    for (let waited = 0; !wish(); waited += LOOK_SECONDS) {
      if (waited > PATIENCE_SECONDS) throw new Error(`${complaint} (waited ${PATIENCE_SECONDS} s)`);
      await this.#hands.wait(LOOK_SECONDS);
    }
  }

  #find(thing: Name): Node | undefined {
    return this.room.level.all().find(node => node.name === thing) ?? this.room.level.find(thing);
  }

  #node(thing: Name): Node {
    const node = this.#find(thing);
    if (!node) throw new Error(`there is no "${thing}"`);
    return node;
  }

  async #tell(step: string): Promise<void> {
    this.steps.push(step);
    await this.#onStep(step);
  }

  /** Scrolls the list that the thing lies in until it is seen. */
  async #bringInSight(thing: Node): Promise<void> {
    const view = thing.closest(ScrollView);
    const seen = view?.content.parent;
    for (let tries = 0; seen?.live && tries < TURNS; tries++) {
      const middle = middleOf(seen.box);
      const place = seen.toLocal(thing.worldMiddle);
      const pull = (away: number, room: number) =>
        Math.abs(away) <= room + HIDDEN_UNITS ? 0 : Math.sign(away) * Math.min(Math.abs(away), room);
      const x = view!.horizontal ? pull(place.x - middle.x, (seen.width - thing.width) / 2) : 0;
      const y = view!.vertical ? pull(place.y - middle.y, (seen.height - thing.height) / 2) : 0;
      if (x === 0 && y === 0) return;
      const from = seen.toWorld(middle);
      await this.#hands.down(from);
      await this.#hands.move({ x: from.x - x, y: from.y - y });
      await this.#hands.wait(SETTLE_SECONDS);
      await this.#hands.up();
    }
  }

  /** Waits until the level takes touches, or has ended. */
  free(): Promise<void> {
    return this.until(() => this.room.component.takesTouches || this.isOver, 'it takes no touches');
  }

  /** Waits until a thing can be touched, and returns where. */
  async #reach(thing: Name, act: string, more = ''): Promise<Point> {
    await this.free();
    if (!this.room.outcome()) await this.#bringInSight(this.#node(thing));
    let why: string | undefined;
    const ready = () => {
      if (this.room.outcome()) throw new Error(`the level is already ${this.room.outcome()}`);
      if (!this.room.component.takesTouches) why = 'the level takes no touches';
      else why = hindrance(this.#node(thing));
      return why === undefined;
    };
    await this.until(ready, `cannot ${act} "${thing}"`).catch(error => {
      throw new Error(why ? `cannot ${act} "${thing}": ${why}` : (error as Error).message);
    });
    await this.#tell(`${act} ${thing}${more && ` ${more}`}`);
    if (!touchPlace(this.#node(thing))) await this.#bringInSight(this.#node(thing)); // its list has moved meanwhile
    return touchPlace(this.#node(thing))!;
  }

  /** The same for taps, after a person could see what has come of the last one at the same place. */
  async #aim(thing: Name, act: string): Promise<Point> {
    const place = await this.#reach(thing, act);
    if (!this.#tapped || distance(place, this.#tapped.at) >= THUMB_UNITS) return place;
    const rest = SEE_SECONDS - (clock.now() - this.#tapped.when) / 1000;
    if (rest <= 0) return place;
    await this.#hands.wait(rest);
    return touchPlace(this.#node(thing)) ?? place; // it may still have been on its way
  }
}
