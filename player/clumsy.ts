// The clumsy player. He follows a walkthrough, but before each right gesture he makes a wrong one on the same thing, which must
// not do the same. A wrong gesture may do something else: it may be a trap, or another deed. He also
// - lets a thing go where the one before went: it may not get from there to its own place;
// - pulls people a little: they have to stay in sight;
// - taps once more what has led on, too quickly to mean what comes next: that may not lose;
// - touches anything while the last lines are said: that may not change the end.
// A wrong gesture that does something spoils the play. So it is noted, and the next round compares it with the right one.

import { clock } from '../engine/clock.ts';
import { distance, type Point } from '../engine/geometry.ts';
import type { Node } from '../engine/node.ts';
import { random } from '../engine/random.ts';
import { ScrollView } from '../engine/widgets/index.ts';
import { doubleFingerScaleCtl } from '../game/common/component/doubleFingerScale/doubleFingerScaleCtl.ts';
import { ANYWHERE } from '../game/stagecraft/gestures.ts';
import { personAt } from '../game/stagecraft/seenAt.ts';
import { isAt } from '../game/stagecraft/shapes.ts';
import { isSomebody } from '../game/stagecraft/sights.ts';
import { newWorld, pass, quickHands, type Report } from './play.ts';
import { type Play, Player, type Side, type Step, SWIPE_UNITS } from './player.ts';
import { type Level, openLevel, type Room } from './room.ts';
import { hindrance, onScreen, touchPlace } from './sight.ts';
import { oneOf, placesFor } from './stuck.ts';

/** After this time a first tap is forgotten, and whatever comes of a gesture has begun. */
const LOOK_SECONDS = 0.4;
/** The time between the two taps when one is too many. */
const AGAIN_SECONDS = 0.07;
/** How far people are pulled: further than a tap goes, and nearer than anything else lies. */
const NUDGE_UNITS = 25;
/** A card is pulled out of its list first. */
const LIFT_UNITS = 110;
/** Places that are nearer to each other are the same for a thumb. */
const THUMB_UNITS = 80;
/** The longest ending, and how long he touches on after it. */
const [ENDING_SECONDS, AFTERMATH_SECONDS] = [60, 2];
/** Further wrong gestures that do something are not looked for after so many rounds. */
const MOST_ROUNDS = 10;

const WORDS = {
  tap: 'one tap',
  double: 'two taps',
  hold: 'to be held',
  carry: 'to be carried',
  left: 'a swipe to the left',
  right: 'a swipe to the right',
  up: 'a swipe up',
  down: 'a swipe down',
} as const;
type Right = Step['gesture'];
type Wrong = 'tap' | Side;
/** The wrong gesture for each right one. */
const MISTAKEN: { readonly [right in Right]: Wrong } = {
  ...{ tap: 'down', double: 'tap', hold: 'tap', carry: 'tap' },
  ...{ left: 'right', right: 'left', up: 'down', down: 'up' },
};

/** A row about a thing, whatever table it stands in. */
interface Row {
  readonly id?: number | string;
  readonly name?: string;
  readonly of?: string | readonly string[];
  readonly by?: string;
  readonly gesture?: string;
  readonly swipe?: string;
  readonly tap?: number;
  readonly doubleTap?: string;
  readonly atOnce?: true;
  readonly onto?: unknown;
  readonly uses?: readonly Row[];
}
type Rows = Readonly<Record<string, Row | undefined>>;

const boxOf = (level: Level, thing: Node) => level.boxOf?.(thing) as Row | undefined;

/** The rows about a thing, as the level itself has them. */
function rowsOf(level: Level, thing: Node): Row[] {
  const tables = [level.boxes, ...Object.values(level.table)] as (Rows | undefined)[];
  const isAbout = ([key, row]: [string, Row | undefined]) =>
    [key, row?.name, row?.of, `old_${row?.id}`].flat().includes(thing.name);
  const told = tables.flatMap(rows => Object.entries(rows ?? {}).filter(isAbout));
  const own = Object.hasOwn(Object.getPrototypeOf(level), 'boxOf') ? boxOf(level, thing) : undefined;
  return [...told.map(([, row]) => row), own].flatMap(row => (row ? [row, ...(row.uses ?? [])] : []));
}
const isTapped = ({ by, tap, doubleTap }: Row) => by === 'tap' || (tap !== undefined && doubleTap === undefined);
/** Whether a row takes a swipe: either way, or as a tap whose finger may go that far. */
const isSwiped = ({ by, gesture, swipe, tap = 0 }: Row) =>
  tap > SWIPE_UNITS || [by, gesture, swipe].some(word => ['any', 'sideways', 'carry'].includes(word ?? ''));

/** Whether a thing lies in a picture that can be zoomed: there a swipe moves the whole picture. */
const liesInPicture = ({ parent }: Node): boolean =>
  parent !== undefined && (parent.get(doubleFingerScaleCtl) !== undefined || liesInPicture(parent));

/** Whether the level also wants the wrong gesture on this thing. */
function isMeant(level: Level, thing: Node, right: Right, wrong: Wrong): boolean {
  const box = boxOf(level, thing) ?? {};
  const { uses = [box] } = box;
  if (wrong !== 'tap')
    return (
      uses.some(({ atOnce, tap }) => atOnce || tap === ANYWHERE) ||
      /^[AHV]Slide/.test(thing.name) ||
      level.gestureOn(thing) === 'sideways' ||
      (right === 'tap' && (level.gestureOn(thing) === 'carry' || liesInPicture(thing))) ||
      rowsOf(level, thing).some(row => isSwiped(row) || row.by === wrong || row.swipe === wrong)
    );
  return right === 'carry' && uses.some(isTapped);
}

/** The visible results of a deed: steps that are done, what is open, and what has become of the thing. */
function resultsOf({ component, outcome }: Room, thing: Node): ReadonlySet<string> {
  const { tipHelper, opened = [] } = component;
  const wish = thing.active && (component.gestureOn(thing) ?? 'nothing');
  return new Set([
    ...(tipHelper?.delete_ids ?? []).map(id => `step ${id} is done`),
    ...opened.map(name => `"${name}" is open`),
    wish ? `it wants ${wish}` : 'it is gone',
    ...(outcome() === 'won' ? ['the level is won'] : []),
  ]);
}
const since = (before: ReadonlySet<string>, now: ReadonlySet<string>) => [...now].filter(deed => !before.has(deed));

/** A wrong gesture that did something: what, and the words for it. */
interface Slip {
  readonly deeds: readonly string[];
  readonly complaint: string;
}

/** Thrown to begin the play anew, without the gesture that has just spoilt it. */
export class PlayAnew extends Error {}

class ClumsyPlayer extends Player {
  readonly faults: string[] = [];
  /**
   * The slips of earlier rounds, by the right gesture and its thing. They are not made again, but compared with what that gesture
   * does.
   */
  readonly #slips: Map<string, Slip>;
  /** Wrong gestures that were made, or compared, in this round. */
  readonly #tried = new Set<string>();
  #lastSlip: string | undefined;
  /** The last thing that was tapped once more although it had led on. */
  doubled: string | undefined;
  readonly #tapsTwice: boolean;
  /** The place to which the last thing was carried. It may be hidden by now. */
  #last: Node | undefined;
  /** A wrong gesture is made now, which must not lead to further ones. */
  #isMistaken = false;
  /** Compares what the last right gesture has done with the slips before it. */
  #compare = () => {};

  constructor(room: Room, slips: Map<string, Slip>, tapsTwice: boolean) {
    super(room, quickHands);
    this.#tapsTwice = tapsTwice;
    this.#slips = slips;
  }

  protected override async make({ gesture, thing, onto }: Step, act: () => Promise<void>): Promise<void> {
    if (this.#isMistaken) return act();
    await this.#slip(thing, gesture, MISTAKEN[gesture]);
    if (gesture === 'carry') {
      const goal = typeof onto === 'string' ? this.#named(onto) : undefined;
      if (goal) await this.#bringToNeighbour(thing, goal);
      this.#last = goal;
    }
    const { soFar } = this.room.component;
    const node = gesture === 'tap' && this.#tapsTwice ? this.#named(thing) : undefined;
    const place = node && touchPlace(node);
    await act();
    if (place && soFar !== this.room.component.soFar) await this.#tapAgain(thing, place);
  }

  /** Taps a place once more, before anybody can have seen what is asked next. */
  async #tapAgain(thing: string, place: Point): Promise<void> {
    this.doubled = thing;
    await pass(AGAIN_SECONDS);
    quickHands.down(place);
    await pass(AGAIN_SECONDS);
    quickHands.up();
    await this.free();
    await pass(LOOK_SECONDS);
  }

  #named(name: string): Node | undefined {
    return this.room.level.all().find(node => node.name === name);
  }

  /** Makes the wrong gesture on a thing, unless the level wants that one as well. */
  async #slip(name: string, right: Right, wrong: Wrong): Promise<void> {
    await this.settle();
    const thing = this.#named(name);
    if (this.#tried.has(`${right} ${name}`)) return;
    await this.until(() => thing?.live !== false || this.isOver, `"${name}" is not to be seen`);
    const { component } = this.room;
    if (!thing || !component.gestureOn(thing)) return; // or the level has fingers of its own
    await this.#pullSomebody();
    if (isMeant(component, thing, right, wrong)) return;
    const complaint = `"${name}" wants ${WORDS[right]}, but ${WORDS[wrong]} does it as well`;
    await this.#try(`${right} ${name}`, thing, complaint, () =>
      wrong === 'tap' ? this.tap(name) : this.swipe(name, wrong),
    );
  }

  /** Lets a thing go where the last one went, which is not its own place. */
  async #bringToNeighbour(name: string, goal: Node): Promise<void> {
    const [last, thing, { level, component }] = [this.#last, this.#named(name), this.room];
    if (!last?.parent?.live || !thing?.live || last === goal || !onScreen(last.worldMiddle)) return;
    const { uses = [] } = boxOf(component, thing) ?? {};
    const isClose = distance(last.worldMiddle, goal.worldMiddle) < THUMB_UNITS;
    const isInside = isAt(last.worldMiddle, goal) || isAt(goal.worldMiddle, last);
    const who = personAt(level, last.worldMiddle);
    const isSamePlace = isClose || isInside || (who && who === personAt(level, goal.worldMiddle));
    if (uses.length === 0 || uses.some(({ onto }) => onto === last.name) || isSamePlace) return;
    const { x, y } = level.toLocal(last.worldMiddle);
    const complaint = `"${name}" is for "${goal.name}", and gets there when it is let go on "${last.name}"`;
    const isStep = (deed: string) => deed.endsWith('done'); // it may be used up there for something else
    await this.#try(`past ${name}`, thing, complaint, () => this.drag(name, [x, y]), isStep);
  }

  /** Makes a wrong gesture, once. If it does anything, the play begins anew, and then it is only compared. */
  async #try(
    deed: string,
    thing: Node,
    complaint: string,
    act: () => Promise<void>,
    counts = (_deed: string) => true,
  ): Promise<void> {
    if (this.#tried.has(deed)) return;
    this.#tried.add(deed);
    const slip = this.#slips.get(deed);
    if (slip) await pass(LOOK_SECONDS); // what comes of earlier deeds has come
    const before = resultsOf(this.room, thing);
    if (slip) {
      const compareOther = this.#compare;
      this.#compare = () => {
        compareOther();
        const same = since(before, resultsOf(this.room, thing)).filter(one => slip.deeds.includes(one) && counts(one));
        if (same.length > 0) this.faults.push(`${slip.complaint}: ${same.join(', ')}`);
      };
      return;
    }
    this.#lastSlip = deed;
    const { mistakes } = this.room.component;
    const { made } = mistakes;
    this.#isMistaken = true;
    await act();
    this.#isMistaken = false;
    await pass(LOOK_SECONDS);
    await this.free();
    const deeds = since(before, resultsOf(this.room, thing));
    if (deeds.length === 0 && !this.isOver && mistakes.made === made) return;
    this.#slips.set(deed, { deeds, complaint });
    throw new PlayAnew();
  }

  /** Pulls somebody who can be carried a little, once in each place, and looks whether he is still there. */
  async #pullSomebody(): Promise<void> {
    const { level, component } = this.room;
    const placeOf = ({ name, x, y }: Node) => `${name} ${Math.round(x / 50)} ${Math.round(y / 50)}`;
    const isNew = (node: Node) => node.live && onScreen(node.worldMiddle) && !this.#tried.has(placeOf(node));
    const person = level
      .all()
      .find(node => node.child('move') && node.hears('touchStart') && isNew(node) && isSomebody(node));
    if (!person) return;
    this.#tried.add(placeOf(person));
    const from = component.gestureOn(person) === 'carry' && hindrance(person) === undefined && touchPlace(person);
    if (!from) return;
    quickHands.down(from);
    await pass(0.05);
    quickHands.move({ x: from.x, y: from.y + NUDGE_UNITS });
    quickHands.up();
    await pass(LOOK_SECONDS);
    await this.free();
    if (person.live && !onScreen(person.worldMiddle))
      this.faults.push(`"${person.name}" is gone for good after a little pull`);
  }

  /** Waits for the last right gesture, and looks at what it has done. */
  async settle(): Promise<void> {
    await this.free();
    this.#compare();
    this.#compare = () => {};
  }

  /**
   * The play can't go on: the last wrong gesture has closed the way, though nothing was seen of that. It will not be made
   * again. False if there was none.
   */
  blameLast(): boolean {
    if (this.#lastSlip === undefined || this.#slips.has(this.#lastSlip)) return false;
    this.#slips.set(this.#lastSlip, { deeds: [], complaint: '' });
    return true;
  }
}

/** Plays until a wrong gesture has done something, or to the end. */
async function playOnce(level: number, win: Play, slips: Map<string, Slip>, tapsTwice: boolean) {
  newWorld();
  const room = await openLevel(level);
  const player = new ClumsyPlayer(room, slips, tapsTwice);
  let isOver = false;
  try {
    await win(player as never);
    await player.settle();
    isOver = true;
  } catch (error) {
    isOver = !(error instanceof PlayAnew) && !player.blameLast();
  }
  const isLost = room.outcome() !== undefined && room.outcome() !== 'won';
  room.leave();
  return { isOver, isLost, faults: player.faults, doubled: player.doubled };
}

/** Taps anything, or carries it somewhere: mostly what takes touches, traps and cards in lists included. */
async function touchAny(room: Room): Promise<void> {
  const isCard = ({ parent }: Node) => parent !== undefined && parent === parent.closest(ScrollView)?.content;
  const isMeant = random() < 0.7 ? (node: Node) => node.hears('touchStart') || isCard(node) : () => true;
  const thing = oneOf(room.level.all().filter(node => node.live && isMeant(node)));
  const from = thing && (touchPlace(thing) ?? thing.worldMiddle);
  const onto = thing && (thing.child('move') || isCard(thing)) ? oneOf(placesFor(room, thing)) : undefined;
  if (from) quickHands.down(from);
  await pass(AGAIN_SECONDS);
  if (onto?.live) {
    quickHands.move({ x: from!.x, y: from!.y + LIFT_UNITS });
    quickHands.move(onto.worldMiddle);
  }
  quickHands.up();
  await pass(2 * AGAIN_SECONDS);
}

/**
 * Plays a walkthrough, and touches anything from its last deed on until the end, and after it. Returns what has come of that,
 * if it is no clean win.
 */
async function touchOn(level: number, win: Play): Promise<string | undefined> {
  const problems = newWorld();
  const room = await openLevel(level);
  try {
    await win(new Player(room, quickHands) as never);
    const end = clock.now() + ENDING_SECONDS * 1000;
    while (!room.outcome() && clock.now() < end) await touchAny(room);
    const after = clock.now() + AFTERMATH_SECONDS * 1000;
    while (clock.now() < after) await touchAny(room);
  } catch (error) {
    problems.push((error as Error).message);
  }
  room.leave();
  if (room.results() > 1) return 'gets a second result';
  if (room.outcome() !== 'won') return `is ${room.outcome() ?? 'left alone'}`;
  return problems[0] && `breaks the level: ${problems[0]}`;
}

/** Lets the clumsy player play a level, round after round, until he gets to its end. */
export async function mixUp(level: number, win: Play): Promise<Report> {
  const slips = new Map<string, Slip>();
  const faults = new Set<string>();
  let isOver = false;
  for (let round = 0; !isOver && round < MOST_ROUNDS; round++) {
    const play = await playOnce(level, win, slips, true);
    for (const fault of play.faults) faults.add(fault);
    isOver = play.isOver;
    if (isOver && play.isLost && play.doubled && !(await playOnce(level, win, slips, false)).isLost)
      faults.add(`the second of two quick taps on "${play.doubled}" answers what nobody has read yet, and loses`);
  }
  const ending = await touchOn(level, win);
  if (ending) faults.add(`whoever touches on after the last right deed ${ending}`);
  return { name: 'wrong gestures', problem: [...faults].join('\n') || undefined };
}
