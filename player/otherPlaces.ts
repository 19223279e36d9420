// The player who touches things beside their middle. Walkthroughs touch things in their middle and let them go in the middle of
// others; he does both elsewhere on their pictures, and the same has to come of it: a finger counts wherever a thing is seen.

import { type Box, boxAround, distance, middleOf, type Point } from '../engine/geometry.ts';
import { Label } from '../engine/label.ts';
import { isInWindow } from '../engine/mask.ts';
import type { Node } from '../engine/node.ts';
import { stage } from '../engine/stage.ts';
import { takersAt } from '../engine/touch.ts';
import { ScrollView } from '../engine/widgets/index.ts';
import { shareUnder } from '../game/stagecraft/sights.ts';
import { sceneOf } from '../workshop/levels.ts';
import { PlayAnew } from './clumsy.ts';
import { type Picture, picturesIn, seenPlaces } from './layers.ts';
import { newWorld, pass, quickHands, type Report } from './play.ts';
import { type Play, Player, type Step } from './player.ts';
import { openLevel, type Room } from './room.ts';
import { type Fault, unmeant } from './seen.ts';
import { TOOL } from './sight.ts';
import { thingsSeen } from './wrongOrder.ts';

/** The times until a thing that isn't wanted flies home, until a deed is seen, and until it has taken away what it was about. */
const [REFUSED_SECONDS, DONE_SECONDS, GONE_SECONDS] = [0.15, 0.4, 1];
/** This share of a picture may be deaf, though not in its middle. */
const DEAF = 0.5;
/** A picture belongs to a place if this share of it lies within so many units around the place. */
const [ABOUT, AROUND] = [0.3, 30];
/** Points nearer to the middle of a place are not tried. */
const ELSEWHERE = 30;
/** Larger pictures are the ground. */
const GROUND = 560;
/** The most looks until things keep still, and the most rounds of a level. */
const [MOST_LOOKS, MOST_ROUNDS] = [5, 12];
const SIGNS = ['glint', 'tipHand', 'guideHand'];

const named = ({ level }: Room, name: Step['onto']) => level.all().find(node => node.name === name);
const nameOf = ({ node, slot }: Picture) => (slot ? `${node.name}/${slot.name}` : node.name);
const picturesOf = (thing: Node, all: readonly Picture[]) => all.filter(({ node }) => node.isWithin(thing));
const around = ({ x, y, width, height }: Box): Box => ({
  x: x - AROUND,
  y: y - AROUND,
  width: width + 2 * AROUND,
  height: height + 2 * AROUND,
});

/** The state of a level as a text, without words and signs: when it changes, a deed has done something. */
const looksOf = (room: Room) => {
  const { tipHelper } = room.component;
  return [...(tipHelper?.delete_ids ?? []), ...[...thingsSeen(room).values()].sort()].join();
};

const told = ({ gesture, thing, onto = '' }: Step) => `${gesture} ${thing} ${onto}`;

/** Plays a walkthrough as it is, and notes which steps do something, and the pictures that each of them takes away. */
class Witness extends Player {
  readonly taken = new Map<string, readonly string[]>();
  #isRefused = false;

  constructor(room: Room) {
    super(room, quickHands);
    const level = room.component;
    const refuse = level.refuse.bind(level);
    level.refuse = (...touch) => {
      this.#isRefused = true;
      refuse(...touch);
    };
  }

  protected override async make(step: Step, act: () => Promise<void>): Promise<void> {
    if (step.until) return act();
    await this.free();
    const { mistakes } = this.room.component;
    const { made } = mistakes;
    const near = this.#near(step.thing);
    this.#isRefused = false;
    await act();
    await pass(near.length > 0 ? GONE_SECONDS : REFUSED_SECONDS);
    if (this.#isRefused || mistakes.made !== made) return;
    const now = new Set(near.length > 0 ? picturesIn(this.room.level).map(nameOf) : []);
    const isTaken = (one: Picture) => !now.has(nameOf(one)) && (!one.slot || one.node.live); // or somebody has gone as a whole
    this.taken.set(told(step), near.filter(isTaken).map(nameOf));
  }

  /** The pictures around a thing that is only a place on them. */
  #near(name: string): readonly Picture[] {
    const thing = named(this.room, name);
    const all = thing?.live ? picturesIn(this.room.level) : [];
    if (!thing || picturesOf(thing, all).length > 0) return [];
    const room = around(thing.worldBox());
    return all.filter(
      ({ box, node, slot }) => shareUnder(box, room) > ABOUT && !slot?.isFace && !SIGNS.includes(node.name),
    );
  }
}

/** Where the finger comes down instead, or by how much the place is moved where it lets go. */
interface Shift {
  down?: Point | undefined;
  up?: Point | undefined;
}
interface Trial {
  readonly key: string;
  readonly shift: Shift;
  readonly fault: Fault;
}
/** Plays a walkthrough, and first tries each of its steps elsewhere. */
class Elsewhere extends Player {
  readonly faults: Fault[] = [];
  readonly #taken: ReadonlyMap<string, readonly string[]>;
  readonly #tried: Set<string>;
  readonly #shift: Shift;
  #isNew = false;

  constructor(room: Room, taken: ReadonlyMap<string, readonly string[]>, tried: Set<string>) {
    const shift: Shift = {};
    let by = { x: 0, y: 0 };
    const moved = ({ x, y }: Point) => ({ x: x + by.x, y: y + by.y });
    const down = (place: Point) => {
      by = shift.down ? { x: shift.down.x - place.x, y: shift.down.y - place.y } : { x: 0, y: 0 };
      quickHands.down(moved(place));
      by = shift.up ?? by;
    };
    super(room, { ...quickHands, down, move: place => quickHands.move(moved(place)) });
    this.#taken = taken;
    this.#tried = tried;
    this.#shift = shift;
  }

  /** Something new was tried in this round: perhaps that has closed the way. */
  get hasTried(): boolean {
    return this.#isNew;
  }

  protected override async make(step: Step, act: () => Promise<void>): Promise<void> {
    if (step.until || !this.#taken.has(told(step))) return act();
    await this.free();
    const failed: Trial[] = [];
    for (const find of [() => this.#touchOn(step), () => this.#dropOn(step)]) {
      if (!find()) continue;
      await this.#untilStill(step);
      const trial = find();
      if (!trial) continue;
      if (await this.#isGood(trial, act)) {
        this.faults.push(...failed.map(({ fault }) => fault));
        return;
      }
      failed.push(trial);
    }
    const before = looksOf(this.room);
    await act();
    if (failed.length === 0) return;
    await pass(DONE_SECONDS);
    await this.free();
    if (looksOf(this.room) !== before) this.faults.push(...failed.map(({ fault }) => fault));
  }

  /** Waits until thing and place keep still: cards are dealt, and what was refused flies home. */
  async #untilStill({ thing, onto }: Step): Promise<void> {
    const placeOf = (name: Step['onto']) => {
      const { x = 0, y = 0 } = named(this.room, name)?.worldMiddle ?? {};
      return `${Math.round(x)} ${Math.round(y)}`;
    };
    let before = '';
    for (let i = 0; i < MOST_LOOKS && before !== placeOf(thing) + placeOf(onto); i++) {
      before = placeOf(thing) + placeOf(onto);
      await pass(DONE_SECONDS);
    }
    await this.free();
  }

  /** Tries a step elsewhere. True if that does something, and no mistake. */
  async #isGood({ key, shift, fault }: Trial, act: () => Promise<void>): Promise<boolean> {
    this.#tried.add(key);
    this.#isNew = true;
    const { mistakes } = this.room.component;
    const [before, made] = [looksOf(this.room), mistakes.made];
    Object.assign(this.#shift, shift);
    await act();
    Object.assign(this.#shift, { down: undefined, up: undefined });
    await pass(DONE_SECONDS);
    await this.free();
    if (mistakes.made === made && (!this.isOver || this.room.outcome() === 'won')) return looksOf(this.room) !== before;
    this.faults.push({ ...fault, text: `${fault.text}, and that was a mistake` });
    throw new PlayAnew();
  }

  // ---- touched elsewhere -------------------------------------------------------------------------

  /** A point on the thing's picture, near the middle, that doesn't hear a finger. */
  #touchOn(step: Step): Trial | undefined {
    const { thing: name } = step;
    const thing = named(this.room, name);
    const key = `touch ${told(step)}`;
    if (this.#tried.has(key) || !thing?.live || thing.closest(ScrollView)) return undefined;
    const all = picturesIn(this.room.level);
    const itself = picturesOf(thing, all);
    const pictures = itself.length > 0 ? itself : all.filter(one => this.#taken.get(told(step))!.includes(nameOf(one)));
    if (pictures.some(({ box }) => box.width > GROUND)) return undefined;
    const places = seenPlaces(pictures, all);
    const middle = { x: average(places.map(({ x }) => x)), y: average(places.map(({ y }) => y)) };
    const byMiddle = places.toSorted((one, other) => distance(one, middle) - distance(other, middle));
    const deaf = byMiddle.filter(place => !this.#isHeard(thing, place));
    const isDeaf = byMiddle.slice(0, 3).every(place => deaf.includes(place)) || deaf.length > DEAF * places.length;
    const [down] = deaf;
    if (!down || places.length < 5 || !isDeaf) return undefined;
    const seen = [...new Set(pictures.map(nameOf))].join(', ');
    const text = `"${name}" is deaf where it is seen: ${seen} ${this.#spreadOf(places)}`;
    return { key, shift: { down }, fault: { who: name, text } };
  }

  #isHeard(thing: Node, place: Point): boolean {
    const { component } = this.room;
    for (const taker of takersAt(stage.root, place)) {
      if (taker.touchThrough) continue;
      const isThing = taker.isWithin(thing) || thing.isWithin(taker) || component.handedOut?.(taker) === thing;
      return isThing || taker.name === TOOL;
    }
    return false;
  }

  #spreadOf(places: readonly Point[]): string {
    const box = boxAround(places.map(place => this.room.level.toLocal(place)));
    const { x, y } = middleOf(box);
    return `at [${Math.round(x)}, ${Math.round(y)}], size [${Math.round(box.width)}, ${Math.round(box.height)}]`;
  }

  // ---- let go elsewhere --------------------------------------------------------------------------

  /** The words at a place, or the point on its picture that is farthest from its middle, though not at the edge. */
  #dropOn({ thing, onto: name }: Step): Trial | undefined {
    if (typeof name !== 'string') return undefined;
    const place = named(this.room, name);
    const key = `drop ${/^(place|slot)/.test(name) ? thing : ''} ${name}`;
    if (this.#tried.has(key) || !place?.live || place.closest(ScrollView)) return undefined;
    const far = this.#wordsAt(place) ?? this.#farthestOn(place);
    const middle = place.worldMiddle;
    if (!far || distance(far, middle) < ELSEWHERE) return undefined;
    const { x, y } = this.room.level.toLocal(far);
    const text = `"${name}" doesn't take "${thing}" at ${Math.round(x)}, ${Math.round(y)}, though it is seen there`;
    return { key, shift: { up: { x: far.x - middle.x, y: far.y - middle.y } }, fault: { who: name, text } };
  }

  #farthestOn(place: Node): Point | undefined {
    const all = picturesIn(this.room.level);
    const pictures = picturesOf(place, all);
    if (pictures.length === 0 || pictures.some(({ box }) => box.width > GROUND)) return undefined;
    const places = seenPlaces(pictures, all);
    const next = (steps: readonly number[]) => Math.min(...steps.map(Math.abs).filter(step => step > 0));
    const across = next(places.map(({ x }) => x - places[0]!.x));
    const up = next(places.map(({ y }) => y - places[0]!.y));
    const isSeen = (x: number, y: number) => places.some(one => Math.hypot(one.x - x, one.y - y) < 1);
    const isInside = ({ x, y }: Point) =>
      isSeen(x + across, y) && isSeen(x - across, y) && isSeen(x, y + up) && isSeen(x, y - up);
    const away = (one: Point) => distance(one, place.worldMiddle);
    return places.filter(isInside).toSorted((one, other) => away(other) - away(one))[0];
  }

  /** The middle of what is written at "place7": its "hint7", or its "table7" with a number. */
  #wordsAt(place: Node): Point | undefined {
    const number = /\d+$/.exec(place.name)?.[0];
    const names = number === undefined ? [] : ['hint', 'table', 'before_'].map(word => word + number);
    const boxes = this.room.level.all().flatMap(node => {
      if (!node.live || !names.includes(node.name)) return [];
      const isWritten = node.all().some(one => one.live && one.get(Label)?.text);
      const box = node.worldBox();
      return isWritten && isInWindow(node, middleOf(box)) && shareUnder(box, around(place.worldBox())) > 0 ? box : [];
    });
    return boxes[0] && middleOf(boxes[0]);
  }
}
const average = (numbers: readonly number[]) => numbers.reduce((sum, one) => sum + one, 0) / numbers.length;

/** Plays a level once as its walkthrough does, and then with each step elsewhere, round after round, until the end is reached. */
export async function touchAnywhere(level: number, win: Play): Promise<Report> {
  newWorld();
  const first = await openLevel(level);
  const witness = new Witness(first);
  await win(witness as never).catch(() => {}); // some levels go on without waiting for him
  first.leave();
  const tried = new Set<string>();
  const faults: Fault[] = [];
  let isOver = false;
  for (let round = 0; !isOver && round < MOST_ROUNDS; round++) {
    newWorld();
    const room = await openLevel(level);
    const player = new Elsewhere(room, witness.taken, tried);
    try {
      await win(player as never);
      isOver = true;
    } catch (error) {
      isOver = !(error instanceof PlayAnew) && !player.hasTried;
    }
    faults.push(...player.faults);
    room.leave();
  }
  const { touchedInPart } = (await sceneOf(level)) ?? {};
  const problems = unmeant(faults, touchedInPart, true, 'touchedInPart');
  return { name: 'other places', problem: problems.join('\n') || undefined };
}
