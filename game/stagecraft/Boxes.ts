// Gestures on boxes: one finger counts at a time, and a thing dropped in the wrong place flies home.

import { clock } from '../../engine/clock.ts';
import type { Point } from '../../engine/geometry.ts';
import { Node } from '../../engine/node.ts';
import { BlockInput, fingers, TOUCH_KINDS, type Touch } from '../../engine/touch.ts';
import { type Tween, tween } from '../../engine/tween.ts';
import { NodeAnimation } from '../common/component/NodeAnimation.ts';
import { movedFor } from '../common/LevelUtil.ts';
import { apart, type Drop, type DropPlace, meantPlace } from './drops.ts';
import { PUSH, SHORT_TAP_REACH, TAP_REACH, Taps, WAYS, type Way } from './gestures.ts';
import { layDown, lower, takeUp } from './inHand.ts';
import { LongShelf, thingOn } from './LongShelf.ts';
import { placeOnPerson } from './onPeople.ts';
import { RestPlaces } from './RestPlaces.ts';
import { isAt, isOn } from './shapes.ts';
import { isSomebody } from './sights.ts';
import { type Hand, ON_THING, pictureAround } from './taps.ts';
import { type Handling, type Use, usesOf } from './uses.ts';
import type { PlayState } from './ZovivLevelBase.ts';

/** The level in which the boxes are, and how it likes them to be touched. */
interface Touchable {
  state: PlayState;
  readonly speed: number;
  readonly doubleTapSeconds: number;
  readonly swipeReach: number;
  readonly swipesAtOnce: boolean;
  readonly waitsForReturn: boolean;
  readonly placesAreExact: boolean;
  named(name: string): Node;
  after(seconds: number, act: () => void): void;
  handedOut(touched: Node): Node;
  answered(): void;
}

/** A level's answers for each box and each use, and what it does about them. */
interface Rules<Name extends string> {
  boxOf(box: Node): Handling<Name>;
  isPossible(use: Use<Name>): boolean;
  isHarmful(use: Use<Name>): boolean;
  /** False once its step is done, unless it is a trap. */
  isToDo(use: Use<Name>): boolean;
  /** It will be possible, but something else comes first. */
  isEarly(use: Use<Name>, box: Node): boolean;
  /** The steps that have to be done before. */
  comesFirst(use: Use<Name>): readonly number[];
  /** A finger was lifted from it. */
  letGo(box: Node, touch: Touch): void;
  use(box: Node, use: Use<Name>): void;
  back(box: Node): void;
  /** It is carried from now on. */
  lifted(box: Node): void;
  /** It was lifted, and there is only harm to do with it at this place. Ends when that has been said, where there are words for it. */
  foretell(box: Node, place: Node): Promise<void> | void;
}

const LIFT_REACH = 5;
const DRAGGED = 99;
/** Milliseconds. Screens tell of a finger 60 or 120 times a second: a quick one is as quick on both. */
const MOMENT = 12;

/** So long a warning takes to be heard. */
const HEARD_SECONDS = 1.2;
/** What is let go so little above its shelf has only slipped out of the hand. */
const SLIP = 20;
/** What harms is swiped no further aside than 30 degrees. */
const PLAIN = Math.cos(Math.PI / 6);
/** The long shelf on whose cards a thing lies, where it does. */
const shelfOf = (box: Node) => box.closest(LongShelf);

/** Things that float or swing by themselves keep still in the hand, or they would not follow the finger. */
function setAfloat(box: Node, isAfloat: boolean): void {
  for (const life of box.getAll(NodeAnimation)) life.enabled = isAfloat;
}

/** A place where a thing could be used. */
interface UsePlace<Name extends string> extends DropPlace {
  readonly use: Use<Name>;
}

export class Boxes<Name extends string> {
  readonly homes = new RestPlaces(box => this.#settle(box));
  readonly #level: Touchable;
  readonly #rules: Rules<Name>;
  readonly #taps = new Taps();
  /** Places that have got something that was let go there. */
  readonly #served = new Set<Node>();
  #finger = -1;
  /** Nothing when the finger came while no touches were taken. */
  #startedAt: Point | undefined;
  /** When a line has warned of a thing for the first time. */
  readonly #warnedAt = new Map<Node, number>();
  /** How far from there the finger has been. */
  #farthest = 0;
  /** The last moment in which the finger has moved, and from where. */
  #moment = { since: 0, from: { x: 0, y: 0 } };
  /** The finger has caught it on its way home. */
  #isCaught = false;
  #holding: Tween<Node> | undefined;
  #lifted: Node | undefined;
  /** Somebody who is carried by a part of him. */
  #whole: Node | undefined;
  /** Which way the finger has swiped what it may still swipe another way. */
  #swiped: Way | undefined;
  /** Dropped last, in the right place but too early. */
  #waiting: { readonly box: Node; readonly use: Use<Name> } | undefined;

  constructor(level: Touchable, rules: Rules<Name>) {
    this.#level = level;
    this.#rules = rules;
  }

  get isTouched(): boolean {
    return this.#finger !== -1 && fingers.isDown(this.#finger);
  }

  /** Every thing below `root` with a child "move" or "click" becomes a box, and is taken by its card as well. */
  find(root: Node, listen: (box: Node) => void): void {
    for (const [index, child] of [...root.children].entries()) {
      child.zIndex = index;
      if (child.child('move') || child.child('click')) {
        this.add(child);
        listen(child);
      } else if (thingOn(child)) listen(child);
      this.find(child, listen);
    }
  }

  add(box: Node): void {
    this.homes.add(box);
    const { width, height, anchorX, anchorY } = box;
    box.add(Object.assign(new Node('clickBox'), { width, height, anchorX, anchorY }));
    if (!box.get(BlockInput) && !shelfOf(box) && !pictureAround(box)) box.put(new BlockInput());
  }

  listen(box: Node): void {
    const handedOut = () => this.#level.handedOut(box);
    box.on('touchStart', (touch: Touch) => this.#startTouch(handedOut(), touch), this);
    box.on('touchMove', (touch: Touch) => this.#moveTouch(handedOut(), touch, box), this);
    box.on('touchEnd', (touch: Touch) => this.#endTouch(handedOut(), touch), this);
    box.on('touchCancel', (touch: Touch) => this.#endTouch(handedOut(), touch), this);
  }

  /** The box answers no more fingers. */
  clear(box: Node): void {
    for (const kind of TOUCH_KINDS) box.off(kind, undefined, this);
    const blocker = box.get(BlockInput);
    if (blocker) box.remove(blocker);
    if (this.homes.has(box)) this.homes.layBack(box);
  }

  // ---- the finger --------------------------------------------------------------------------------

  #usesOf(box: Node): readonly Use<Name>[] {
    return usesOf(this.#rules.boxOf(box));
  }

  /** The finger of now, for the rules in `taps.ts`. */
  #handOn(box: Node, to: Point): Hand {
    const from = this.#startedAt!;
    const { isPossible, isHarmful } = this.#rules;
    return {
      ...{ thing: box, from, to, things: this.homes.things, isPossible, isHarmful },
      usesOf: thing => this.#usesOf(thing),
      fitting: thing => this.#fitting(thing, { x: to.x - from.x, y: to.y - from.y }),
    };
  }

  #startTouch(box: Node, touch: Touch): void {
    if (this.isTouched) return; // what it held may have gone away, and nobody heard of its end
    this.#finger = touch.id;
    this.#swiped = undefined;
    this.#moment.since = 0;
    this.#whole = undefined;
    if (shelfOf(box)) this.#lifted = undefined; // perhaps the finger only scrolls, though the thing is still on its way home
    this.#startedAt = this.#level.state === 'waitTouch' ? touch.at : undefined;
    this.#farthest = 0;
    if (!this.#startedAt) return;
    this.#isCaught = this.homes.stop(box);
    const now = this.#usesOf(box).find(one => one.atOnce && !one.onto && this.#rules.isPossible(one));
    if (now) return void this.#useNow(box, now);
    const use = this.#usesOf(box).find(one => one.hold !== undefined && this.#rules.isPossible(one));
    if (!use) return;
    const held = () => this.#level.state === 'waitTouch' && this.#useNow(box, use);
    this.#holding = tween(box).wait(use.hold!).call(held).start();
  }

  #moveTouch(box: Node, touch: Touch, touched: Node): void {
    const start = this.#startedAt;
    const level = this.#level;
    if (touch.id !== this.#finger || level.state !== 'waitTouch' || !start) return;
    const moved = { x: touch.at.x - start.x, y: touch.at.y - start.y };
    this.#farthest = Math.max(this.#farthest, Math.hypot(moved.x, moved.y));
    const { follows } = this.#rules.boxOf(box);
    const isAtOnce = ({ onto, atOnce, swipe, past }: Use<Name>) =>
      onto ? atOnce : past !== undefined || (level.swipesAtOnce && swipe !== undefined);
    const suddenly = this.#movedInMoment(touch);
    const isDone = (one: Use<Name>) => this.#fits(one, box, one.quick ? suddenly : moved);
    const now = this.#usesOf(box).find(one => isAtOnce(one) && this.#rules.isPossible(one) && isDone(one));
    if (now?.turns) {
      if (now.swipe !== this.#swiped) this.#rules.use(box, now);
      this.#swiped = now.swipe;
      return;
    }
    if (now) return void this.#useNow(box, now);
    if (!box.child('move')) {
      if (Math.hypot(moved.x, moved.y) > SHORT_TAP_REACH)
        this.#whole ??= ON_THING.ofTheWhole(this.#handOn(box, touch.at));
      if (this.#whole) this.#moveTouch(this.#whole, touch, this.#whole);
      return;
    }
    if (this.#lifted !== box && shelfOf(box)?.gives(touch, this.#partnersOf(box)) === false) return;
    const by = movedFor(box, touch);
    const step = follows ? follows(by, moved) : by;
    if (!step) return;
    shelfOf(box)?.stop();
    const finger = { x: touch.at.x - touch.delta.x, y: touch.at.y - touch.delta.y };
    const isNew = this.#lifted !== box || this.#isCaught; // it may still be on its way home
    const comesToHand = shelfOf(box)?.centres || (touched !== box && !box.holds(finger));
    if (isNew && comesToHand) box.worldPosition = finger;
    setAfloat(box, false);
    box.zIndex = DRAGGED;
    box.x += step.x;
    box.y += step.y;
    if (this.#lifted === box || Math.max(Math.abs(moved.x), Math.abs(moved.y)) <= LIFT_REACH) return;
    this.#lifted = box;
    this.#holding?.stop(); // it is carried now
    takeUp(box, this.homes.of(box), () => this.#rules.lifted(box));
    const places = this.#usesOf(box).filter(use => use.onto && this.#rules.isPossible(use));
    if (places.length === 0 || !places.every(use => this.#rules.isHarmful(use))) return;
    const isSaid = this.#rules.foretell(box, this.#placeOf(places[0]!)!) !== undefined;
    if (isSaid && !this.#warnedAt.has(box)) this.#warnedAt.set(box, clock.now());
  }
  /** The first warning about it has hardly begun: nobody can have heard it yet. */
  #isUnheard(box: Node): boolean {
    return clock.now() < (this.#warnedAt.get(box) ?? Number.NEGATIVE_INFINITY) + HEARD_SECONDS * 1000;
  }

  /** How far the finger has gone in a sixtieth of a second, however often the screen tells of it. */
  #movedInMoment({ at, delta }: Touch): Point {
    const now = clock.now();
    const from = { x: at.x - delta.x, y: at.y - delta.y };
    if (now - this.#moment.since > MOMENT) this.#moment = { since: now, from };
    return { x: at.x - this.#moment.from.x, y: at.y - this.#moment.from.y };
  }

  /** With these things of its shelf it can be joined. */
  #partnersOf(box: Node): readonly Node[] {
    const places = this.#usesOf(box).flatMap(use => this.#placeOf(use) ?? []);
    return places.filter(place => shelfOf(place) === shelfOf(box));
  }

  #endTouch(touched: Node, touch: Touch): void {
    if (touch.id !== this.#finger) return;
    const box = this.#whole && this.#lifted === this.#whole ? this.#whole : touched;
    this.#finger = -1;
    this.#holding?.stop();
    if (!touch.lifted) {
      if (this.#level.state === 'waitTouch' && box.child('move')) this.#rules.back(box);
      return;
    }
    if (this.#level.state !== 'waitTouch') {
      // The level goes on by itself, and nothing is left hanging where the hand let it go.
      if (this.#lifted === box && box.live) void this.homes.fly(box, this.homes.away(box) / this.#level.speed);
    } else if (this.#startedAt && !this.#swiped && !ON_THING.ofThePictureAround(this.#handOn(box, touch.at)))
      this.#rules.letGo(box, touch);
  }

  /** While the finger is still down. Hidden by what happens now, a box never hears of its end. */
  #useNow(box: Node, use: Use<Name>): void {
    this.#finger = -1;
    this.#rules.use(box, use);
  }

  // ---- what is meant -----------------------------------------------------------------------------

  /** A finger lifted from a box: the first use that fits happens, and a thing that was carried otherwise goes home. */
  letGo(box: Node, touch: Touch): void {
    this.#waiting = undefined;
    const start = this.#startedAt!;
    const moved = { x: touch.at.x - start.x, y: touch.at.y - start.y };
    const beneath = ON_THING.ofWhatLiesBeneath(this.#handOn(box, touch.at));
    if (beneath) {
      this.#rules.letGo(beneath, touch);
      if (box.child('move')) this.#rules.back(box);
      return;
    }
    const fitting = this.#fitting(box, moved);
    const [first] = fitting;
    const use = first && !first.onto ? first : this.#meantDrop(box, touch.at, moved);
    if (use && !this.#rules.isPossible(use)) {
      this.#waiting = { box, use };
      this.#rules.back(box);
      return;
    }
    const place = use && this.#placeOf(use);
    if (place && this.#rules.isHarmful(use) && this.#isUnheard(box)) {
      this.#level.answered(); // the warning goes on
      this.#rules.back(box);
      return;
    }
    if (place) this.#served.add(place);
    if (use?.doubleTap !== undefined)
      this.#tapTwice(
        box,
        use,
        use.doubleTap,
        fitting.find(one => !one.doubleTap),
      );
    else if (use) this.#rules.use(box, use);
    else if (box.child('move') && !this.#useOther(box, touch.at, moved)) this.#rules.back(box);
  }

  /** The use for which a thing was dropped last, if that came too early. */
  earlyUse(box: Node): Use<Name> | undefined {
    return this.#waiting?.box === box ? this.#waiting.use : undefined;
  }

  /** The use that a thing is dropped for: on the places that it touches, or else on the person at whom the finger points. */
  #meantDrop(box: Node, finger: Point, moved: Point): Use<Name> | undefined {
    if (this.#isOnlyTouched(box, moved)) return undefined;
    const { isPossible, isEarly, isToDo } = this.#rules;
    const drop: Drop = { thing: box, finger, scene: this.#level.named('game'), receivers: this.#receivers(box) };
    const drops = this.#usesOf(box).filter(use => use.onto);
    const isWanted = (use: Use<Name>) => isPossible(use) || isEarly(use, box);
    const touched = drops.filter(use => isWanted(use) && this.#fits(use, box, moved));
    const meant = meantPlace(this.#places(touched, drop), drop);
    if (meant || this.#level.placesAreExact || !box.child('move')) return meant?.use;
    const left = drops.filter(use => use.within === undefined && isToDo(use));
    const places = left.map(use => this.#placeOf(use)!);
    const his = placeOnPerson(places, drop);
    const isHis = (use: Use<Name>) => this.#placeOf(use) === his && !this.#isAccident(use, box, moved);
    const onHim = left.filter(use => isHis(use) && isWanted(use));
    return meantPlace(this.#places(onHim, drop, true), drop)?.use;
  }

  #places(uses: readonly Use<Name>[], { thing, finger }: Drop, isAnywhere = false): readonly UsePlace<Name>[] {
    const { isPossible, isHarmful, comesFirst } = this.#rules;
    return uses.map(use => {
      const node = this.#placeOf(use)!;
      const isExact = use.within !== undefined;
      const isInTray = this.homes.has(node) && node.child('move') !== undefined && !isSomebody(node); // it may have glided
      return {
        ...{ use, node, isOpen: isPossible(use), harms: isHarmful(use) },
        ...{ isExact, isPointedAt: !isExact && isAt(finger, node) },
        isSure: isAnywhere || isExact || isInTray || apart(thing, node) < TAP_REACH,
        ...{ step: use.id, waitsFor: comesFirst(use) },
      };
    });
  }

  /** What else is touched, and where things go or have gone. A place that has got its thing may be hidden by now. */
  #receivers(thing: Node): readonly Node[] {
    const boxes = this.homes.things.filter(({ live, opacity }) => live && opacity > 0);
    const places = boxes.flatMap(box => this.#usesOf(box).flatMap(use => this.#placeOf(use) ?? []));
    const isOther = (one: Node) => !one.isWithin(thing) && !thing.isWithin(one); // or what it lies in
    return [...new Set([...boxes, ...places, ...this.#served])].filter(one => one.parent?.live && isOther(one));
  }

  /** Two things can be joined whichever of them is carried to the other. */
  #useOther(box: Node, finger: Point, moved: Point): boolean {
    if (this.#isOnlyTouched(box, moved) || this.homes.displaced(box) < LIFT_REACH) return false; // its shelf was scrolled
    const isMeant = (use: Use<Name>) =>
      this.#placeOf(use) === box &&
      use.within === undefined &&
      this.#rules.isPossible(use) &&
      !this.#rules.isHarmful(use);
    for (const other of this.homes.things.filter(one => one !== box && one.live && isAt(finger, one))) {
      const use = this.#usesOf(other).find(isMeant);
      if (!use) continue;
      this.layDown(box);
      this.#settle(box);
      this.#rules.use(other, use);
      return true;
    }
    return false;
  }

  #placeOf({ onto }: Use<Name>): Node | undefined {
    return onto && this.#level.named(onto);
  }

  #fitting(box: Node, moved: Point): readonly Use<Name>[] {
    const isMeant = (use: Use<Name>) => use.hold === undefined && !use.quick && this.#rules.isPossible(use);
    return this.#usesOf(box).filter(use => isMeant(use) && this.#fits(use, box, moved));
  }

  /**
   * The second tap comes in time, or is a first one again. Where one
   * tap means something as well, it happens when no other follows.
   */
  #tapTwice(box: Node, twice: Use<Name>, word: string, once?: Use<Name>): void {
    const { doubleTapSeconds } = this.#level;
    if (this.#taps.isSecond(word, doubleTapSeconds)) return void this.#rules.use(box, twice);
    if (!once) return;
    this.#level.answered();
    const isLonely = this.#taps.lonely(word);
    const isStillMeant = () => isLonely() && this.#level.state === 'waitTouch' && box.live;
    this.#level.after(doubleTapSeconds, () => isStillMeant() && this.#rules.use(box, once));
  }

  /** Though it may lie in its place already. What the player himself has left there, before its time, is taken by a touch. */
  #isOnlyTouched(box: Node, { x, y }: Point): boolean {
    return Math.hypot(x, y) < LIFT_REACH && (this.#isCaught || this.homes.displaced(box) < LIFT_REACH);
  }
  /** A card may have slid under the thumb, or out of it at the rim of the shelf. */
  #isSlip(box: Node, moved: Point): boolean {
    const shelf = shelfOf(box);
    const start = this.#startedAt;
    if (!shelf || !start) return false;
    return shelf.hasSlid || !shelf.isAbove({ x: start.x + moved.x, y: start.y + moved.y - SLIP });
  }
  /** Only a plain deed loses, and not a push or a slip. */
  #isAccident(use: Use<Name>, box: Node, moved: Point): boolean {
    const place = this.#placeOf(use);
    const isTrap = place !== undefined && this.#rules.isHarmful(use);
    const isPush = Math.hypot(moved.x, moved.y) <= (use.beyond ?? (isTrap ? PUSH : -1));
    const isOnShelf = place && shelfOf(place); // it is joined with another card
    return isPush || (isTrap && !isOnShelf && this.#isSlip(box, moved));
  }
  #fits(use: Use<Name>, box: Node, moved: Point): boolean {
    if (this.#isAccident(use, box, moved)) return false;
    const length = Math.hypot(moved.x, moved.y);
    const place = this.#placeOf(use);
    if (place && this.#isOnlyTouched(box, moved)) return false;
    if (place && use.within !== undefined) return apart(box, place) <= use.within;
    if (place) return place.live && isOn(box, place);
    if (use.swipe) {
      const along = WAYS[use.swipe](moved);
      const isPlain = along >= length * PLAIN || !this.#rules.isHarmful(use); // only a plain deed loses
      return isPlain && along > (use.past ?? this.#level.swipeReach);
    }
    const reach = Math.max(use.tap ?? 0, box.child('move') ? SHORT_TAP_REACH : TAP_REACH);
    return length < reach && this.#farthest <= Math.max(reach, PUSH); // what was carried away and back is only put back
  }

  /** True for a thing let go over its shelf: the player has thought better of it, or wanted to scroll. */
  isPutBack(thing: Node, at: Point): boolean {
    return this.homes.has(thing) && this.homes.away(thing) > TAP_REACH && shelfOf(thing)?.isAbove(at) === false;
  }

  // ---- home --------------------------------------------------------------------------------------

  /** Flies home, and looks as before. Nothing can be touched meanwhile where the level waits for that, and for nothing else. */
  async flyHome(box: Node, isAwaited = this.#level.waitsForReturn): Promise<void> {
    const level = this.#level;
    const waits = isAwaited && level.state === 'waitTouch';
    if (waits) level.state = 'checkWin';
    await this.homes.fly(box, this.homes.away(box) / level.speed);
    if (waits && level.state === 'checkWin') level.state = 'waitTouch';
  }

  layDown(box: Node): void {
    this.homes.put(box);
    box.active = true;
  }

  /** Takes it out of the hand. */
  release(): void {
    if (this.#lifted) lower(this.#lifted);
    this.#lifted = undefined;
  }

  #settle(box: Node): void {
    setAfloat(box, true);
    layDown(box);
    if (this.#lifted === box) this.#lifted = undefined;
    this.#rules.boxOf(box).putBack?.();
  }

  /** Call the answer to come back to this moment: then what is in the hand is where it belongs, like all that was on its way. */
  remember(inHand = this.isTouched ? this.#lifted : undefined): () => void {
    const homes = this.homes.remember();
    const isAway = (box: Node) => this.homes.away(box) > 1;
    const away = this.homes.things.filter(box => box.live && box !== inHand && isAway(box));
    return () => {
      homes();
      for (const box of away) if (box.valid && !isAway(box)) this.homes.put(box); // it was on its way
      if (inHand?.valid && inHand.child('move')) this.layDown(inHand);
    };
  }
}
