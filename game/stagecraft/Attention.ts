// Hears every touch before its level does, and asks `taps.ts` who takes it. A touch that comes to nothing is answered here, and one
// that is made while somebody acts or speaks is kept until he has ended (`EarlyTouches`).

import { Component } from '../../engine/component.ts';
import { distance, type Point } from '../../engine/geometry.ts';
import type { Node } from '../../engine/node.ts';
import { Skeleton } from '../../engine/skeleton.ts';
import { type Act, type FingerEvent, fingers } from '../../engine/touch.ts';
import { ScrollView } from '../../engine/widgets/index.ts';
import { doubleFingerScaleCtl } from '../common/component/doubleFingerScale/doubleFingerScaleCtl.ts';
import { AUDIO_URL } from '../common/LevelConstant.ts';
import { insideLevel } from '../common/window.ts';
import { EarlyTouches } from './EarlyTouches.ts';
import { type Gesture, PULLS, showHand, showRing, TAP_REACH } from './gestures.ts';
import { LastTouch } from './LastTouch.ts';
import { Sway } from './Sway.ts';
import { GROUND, isGround, seenAt } from './seenAt.ts';
import { isSeen } from './shapes.ts';
import { type Around, ON_THING, pictureAround, tapAt, touchFrom } from './taps.ts';

/** The part of a level that `Attention` needs, beside what the rules of touches ask. */
type Attentive = Around['level'] & {
  /** The progress as a text: when it changes, the player is asked for something else. */
  readonly soFar: string;
  playRemoteSound(path: string): void;
  /** Tells the player that this was no use: a line, or a shaken head. */
  refuse(thing: Node | undefined, at: Point): void;
  /** Says the scene's line about a thing that was touched in the wrong way. False where it has none. */
  remarkOn(thing: Node, at: Point): boolean;
  /** Gives a sign to a player who is stuck. */
  beckon(): void;
  /** The thing that a touch takes: a card hands out what lies on it. */
  handedOut?(touched: Node): Node;
};

/** A thing that has moved further than this during a touch was carried. */
const CARRIED = 25;
/** A thing that is let go nearer than this to where the finger took it was put back, and that needs no answer. */
const PUT_BACK = 90;
/** A thing that is not wanted where it was let go begins to fly home within this time. */
const FLIGHT_SECONDS = 0.15;
/** After so many touches in vain a thing that can be used gives a sign, so many seconds after the last of them. */
const VAIN_TRIES = 4;
const SIGN_SECONDS = 1.6;
/** The hand that shows the right gesture waits so long, as a second tap may still follow. */
const HAND_SECONDS = 0.4;
/** Scrolls to the thing that a tip names in this time. */
const SCROLL_SECONDS = 0.3;

const HERE: Point = { x: 0, y: 0 };

/** Where a node was when the finger came down: in its parent, and on the screen. */
interface Whereabouts {
  readonly node: Node;
  readonly parent: Node | undefined;
  readonly own: Point;
  readonly at: Point;
}

/** A finger that is down. */
interface Finger {
  readonly from: Point;
  at: Point;
  /** The node that takes the touch, and the topmost picture there. */
  readonly taker: Node | undefined;
  readonly seen: Node | undefined;
  /** The gesture that the taker wants. */
  readonly wants: Gesture | undefined;
  /** All nodes under the finger, and those around them: one that has moved by the end was carried or scrolled. */
  readonly places: readonly Whereabouts[];
  /** Their neighbours, such as other things on the same card: one that has another parent by the end was taken. */
  readonly beside: readonly Whereabouts[];
  /** It points at somebody's head: no door behind him is meant by a tap. */
  readonly isHis: boolean;
  /** The picture to zoom and move that it is on. */
  readonly view: doubleFingerScaleCtl | undefined;
  /** The level has answered this touch already, whatever comes of its end. */
  answered: boolean;
}

export class Attention extends Component {
  readonly #level: Attentive;
  readonly #sway = new Sway();
  /** The player has tapped while nothing can be done. It ends as soon as something can. */
  isUrged = false;
  /** True only while a touch is answered that carried nothing: what is said about a thing in the hand would make no sense. */
  isHandEmpty = false;
  /** Where the last finger was. */
  touchedAt: Point | undefined;
  readonly #last: LastTouch;
  readonly #around: Around;
  readonly #early: EarlyTouches;
  readonly #fingers = new Map<number, Finger>();
  /** How far a finger is from the place that it means. */
  readonly #beside = new Map<number, Point>();
  /** Fingers that came down outside the level, such as on a button of the game: they are passed on, and no more. */
  readonly #elsewhere = new Set<number>();
  /** The thing that was let go just now. If it flies home, it was not wanted there. */
  #dropped:
    | { thing: Node; from: Point; at: Point; place: Node | undefined; isInList: boolean; seconds: number }
    | undefined;
  #vainTries = 0;
  /** Things that have been touched in the wrong way, and the gesture that they wanted. */
  readonly #missed = new WeakMap<Node, Gesture>();
  /** Something to show in so many seconds, unless the player touches anything before. */
  #hint: { seconds: number; show: () => void } | undefined;
  /** The hand that shows a gesture. */
  #hand: Node | undefined;
  /** The level has done something since this was last set to false. */
  #acts = false;
  readonly #hear = (event: FingerEvent, act: Act) => this.#take(event, act);

  constructor(level: Attentive) {
    super();
    this.#level = level;
    this.#last = new LastTouch(level);
    this.#around = { level, last: this.#last, layer: () => this.node };
    this.#early = new EarlyTouches(this.#around, (event, act) => this.#witness(event, act));
  }

  override onEnable(): void {
    fingers.keeper = this.#hear;
  }
  override onDisable(): void {
    if (fingers.keeper === this.#hear) fingers.keeper = undefined;
    this.#early.forget();
  }

  /** A touch waits for the end of what is said or done now. */
  get isTouchWaiting(): boolean {
    return this.#early.isWaiting;
  }

  /** The level has answered the fingers that are down now: none of them is refused when it is lifted. */
  answered(): void {
    this.acts();
    for (const finger of this.#fingers.values()) finger.answered = true;
  }

  /** The level does something. That answers a finger that is lifted at this moment, and no other. */
  acts(): void {
    this.#acts = true;
  }

  /** A hand shows a gesture, now or in so many seconds, until the player touches anything. */
  guide(gesture: Gesture, at: Node | Point, to?: Node | Point, inSeconds = 0): void {
    this.letGuideGo();
    const show = () => void (this.#hand = showHand(this.node, gesture, at, to));
    if (inSeconds > 0) this.#hint = { seconds: inSeconds, show };
    else show();
  }
  /** Scrolls to the thing and its place, and lets a hand show the gesture. */
  lead(gesture: Gesture, thing: Node, onto?: Node): void {
    const isMoved = [thing, onto].map(node => node && bringIntoSight(node)).some(Boolean);
    if (thing.live)
      this.guide(gesture, thing, onto?.live === false ? onto.worldMiddle : onto, isMoved ? SCROLL_SECONDS : 0);
  }
  /** Takes the hand away: the player does something himself, or it is too late for what it shows. */
  letGuideGo(): void {
    this.#hand?.destroy();
    this.#hand = undefined;
    this.#hint = undefined;
  }

  // ---- touches that wait -------------------------------------------------------------------------

  /** Hears each part of every touch. `act` lets the level hear of it. */
  #take(touch: FingerEvent, act: Act): void {
    if (touch.kind === 'touchStart') this.#takeStart(touch, act);
    else if (this.#elsewhere.has(touch.id)) act(touch);
    else {
      const { x, y } = this.#beside.get(touch.id) ?? HERE;
      // A finger that leaves the level is at its edge, as on a phone.
      const event = touch.at ? { ...touch, at: insideLevel({ x: touch.at.x + x, y: touch.at.y + y }) } : touch;
      this.touchedAt = event.at ?? this.touchedAt;
      if (!this.#early.keepsRest(event, act)) this.#witness(event, act);
    }
  }

  #takeStart(touch: FingerEvent, act: Act): void {
    this.#goOn();
    const [{ id }, at] = [touch, touch.at!];
    const tap = touchFrom(at, this.#around);
    if (!tap) {
      this.#elsewhere.add(id);
      act(touch);
      return;
    }
    this.#elsewhere.delete(id);
    this.#beside.set(id, { x: tap.from.x - at.x, y: tap.from.y - at.y });
    this.touchedAt = tap.from;
    this.letGuideGo();
    this.isUrged = !this.#level.takesTouches;
    const event = { ...touch, at: tap.from };
    if (this.isUrged) this.#last.urges(tap.from, this.node);
    const fate = this.#early.fateOf(tap);
    if (fate === 'dropped') return;
    if (fate !== 'waits') this.#witness(event, act);
    else {
      this.#early.keep(tap, event, act);
      if (this.#level.isBusy && tap.taker && this.#isThing(tap.taker)) this.#sway.give(tap.taker, 'tap'); // it has been heard
    }
  }

  /** Touches that have waited come first. */
  #goOn(): void {
    this.#last.update();
    this.#early.goOn();
  }

  // ---- touches in vain ---------------------------------------------------------------------------

  /**
   * Lets the level hear a part of a touch, and answers the touch when nothing has come of it by its end. Something has come of it
   * when the level acts meanwhile, when it has called `answered`, or when a list was scrolled or something large pushed. A thing
   * that was carried may still be wanted where it was let go: `#watchFlight` answers for it if it flies home.
   */
  #witness(event: FingerEvent, act: Act): void {
    const { kind, id, at } = event;
    const happens = () => this.#last.handOn(event, act);
    if (kind === 'touchStart') {
      this.#last.begins(tapAt(at!).thing, at!, this.node);
      this.#sway.rest();
      this.#dropped = undefined;
      this.#fingers.delete(id);
      if (this.#level.takesTouches) this.#fingers.set(id, this.#lookAt(at!));
    }
    const finger = this.#fingers.get(id);
    if (finger && at) finger.at = at;
    if (finger?.view) this.#noteZoom(finger);
    const isKept = finger?.isHis && (finger.wants ?? 'tap') === 'tap';
    if (isKept && (kind === 'touchStart' || kind === 'touchMove')) return;
    if (!finger || kind === 'touchMove') happens();
    else if (kind === 'touchStart') {
      if (!this.#answers(happens)) this.#tremble(finger);
    } else {
      this.#fingers.delete(id);
      this.#sway.rest();
      const moved = [...finger.places.filter(hasMoved), ...finger.beside.filter(wasTaken)].map(({ node }) => node);
      const swiped = finger.wants !== undefined && finger.wants in PULLS ? finger.taker! : undefined; // and goes on by itself
      const isSwiped = (node: Node) => swiped !== undefined && (node.isWithin(swiped) || swiped.isWithin(node));
      // A list was scrolled, and larger things were pushed.
      const carried = moved.find(node => !isSwiped(node) && !isScrolled(node) && node.worldBox().width < GROUND);
      const isAnswered = (!isKept && this.#answers(happens)) || finger.answered || (moved.length > 0 && !carried);
      if (isAnswered) this.#vainTries = 0;
      if (kind === 'touchCancel') return;
      if (carried && !isAnswered && this.#isPutBack(carried, finger)) return; // changed his mind
      if (carried && !isAnswered) {
        this.#dropped = {
          thing: carried,
          from: carried.worldPosition,
          at: finger.at,
          place: this.#answererAt(finger.at, carried),
          isInList: finger.taker?.closest(ScrollView)?.node.holds(finger.at) === true,
          seconds: 0,
        };
      } else if (!isAnswered && (this.#level.takesTouches || this.#level.isBusy)) this.#answer(finger);
    }
  }

  /** Two fingers that part or meet on a picture are for that, even where it can grow no more. */
  #noteZoom({ view, from, at }: Finger): void {
    const both = [...this.#fingers.values()].filter(one => one.view === view);
    if (both.length > 1 && distance(from, at) > view!.moveOffset) for (const one of both) one.answered = true;
  }

  /** Lets the level hear it, and tells whether it does anything at once. */
  #answers(act: () => void): boolean {
    this.#acts = false;
    act();
    return this.#acts;
  }

  /** Notes what lies under a new finger, and where. */
  #lookAt(at: Point): Finger {
    const [touched, game] = [tapAt(at).taker, this.node.child('game')];
    const taker = touched && (this.#level.handedOut?.(touched) ?? touched);
    const seen = game ? thingsAt(game, at) : [];
    const nodes = new Set<Node>();
    const scrolled = touched?.closest(ScrollView)?.content; // also where the finger is between two cards
    for (const one of [touched, taker, scrolled, ...seen]) {
      for (let node = one; node && node !== game; node = node.parent) nodes.add(node);
    }
    const beside = (seen[0]?.parent?.children ?? []).filter(node => !nodes.has(node)).map(placeOf);
    const wants = taker && this.#level.gestureOn(taker);
    return {
      from: at,
      at,
      taker,
      seen: seen[0],
      wants,
      places: [...nodes].map(placeOf),
      beside,
      isHis: game !== undefined && taker !== undefined && ON_THING.ofThePersonBefore({ thing: taker, from: at }, game),
      view: taker && pictureAround(taker),
      answered: false,
    };
  }

  /** Who or what answers at a place: to something that is brought there, a person before a thing. */
  #answererAt(at: Point, except?: Node): Node | undefined {
    const game = this.node.child('game');
    const seen = game ? thingsAt(game, at, except) : [];
    return seen.find(node => except && node.get(Skeleton)) ?? seen[0];
  }

  /** Not if it lies on another thing now: toothbrush and toothpaste may stand side by side. */
  #isPutBack(thing: Node, { from, at }: Finger): boolean {
    if (distance(from, at) >= PUT_BACK) return false;
    const other = this.#answererAt(at, thing);
    return !other?.hears('touchStart') || other === this.#answererAt(from, thing);
  }

  #isThing(taker: Node): boolean {
    return taker.width < GROUND && isSeen(taker);
  }

  /** A thing that wants to be held trembles under the finger. */
  #tremble({ taker }: Finger): void {
    if (taker && this.#level.gestureOn(taker) === 'hold' && this.#isThing(taker)) this.#sway.tremble(taker);
  }

  /**
   * Answers a touch that has done nothing. A thing that wants another gesture gives a little in that direction, and the second time
   * a hand shows the gesture. What wants nothing is refused.
   */
  #answer({ from, at, taker: there, seen, isHis }: Finger): void {
    const taker = isHis && distance(from, at) <= TAP_REACH ? undefined : there;
    const gesture = taker && this.#level.gestureOn(taker);
    const isPlace = taker && taker.width < GROUND && !taker.closest(ScrollView); // the ground itself was only wiped over
    const thing = gesture && (this.#isThing(taker) || (!seen && isPlace)) ? taker : seen;
    if (!gesture || !thing) {
      if (thing || !taker || isPlace || distance(from, at) <= TAP_REACH)
        this.#withEmptyHand(() => this.#refuse(thing, from, thing));
      return;
    }
    // Only a place on somebody is meant, not all of him. His ears may stick out of where he is seen.
    if (thing === taker ? !isSeen(taker) : thing.get(Skeleton) && taker.width < GROUND) showRing(this.node, taker);
    else this.nudge(thing, gesture);
    this.#countTry();
    const isFirst = this.#isFirstMiss(taker, gesture);
    const show = () => {
      // Where the one is only a place on the other, the scene may have named either.
      const remark = () => this.#level.remarkOn(taker, from) || this.#level.remarkOn(thing, from);
      if (gesture !== 'carry') this.#withEmptyHand(remark);
      if (!isFirst) this.guide(gesture, from);
    };
    this.#hint = { seconds: HAND_SECONDS, show };
  }

  /** The first time that this thing is touched in the wrong way while it wants this gesture. */
  #isFirstMiss(thing: Node, gesture: Gesture): boolean {
    const isFirst = this.#missed.get(thing) !== gesture;
    this.#missed.set(thing, gesture);
    return isFirst;
  }
  /** For levels that find out by themselves that a thing was touched in the wrong way. */
  showWay(thing: Node, gesture: Gesture): void {
    this.sign(thing, gesture);
    if (!this.#isFirstMiss(thing, gesture)) this.lead(gesture, thing);
  }

  #withEmptyHand(answer: () => void): void {
    this.isHandEmpty = true;
    answer();
    this.isHandEmpty = false;
  }

  #refuse(thing: Node | undefined, at: Point, place: Node | undefined): void {
    if (place) this.nudge(place);
    this.#level.refuse(thing, at);
    this.#countTry();
  }

  #countTry(): void {
    if (++this.#vainTries % VAIN_TRIES === 0) this.#hint = { seconds: SIGN_SECONDS, show: () => this.#level.beckon() };
  }

  /** Points out a thing, with others that are alike: it gives a little that way. A ring points out what is only a place. */
  sign(thing: Node, gesture?: Gesture, alike?: readonly Node[]): void {
    bringIntoSight(thing);
    if (!thing.live) return;
    if (this.#isThing(thing)) this.nudge(thing, gesture, alike);
    else showRing(this.node, thing);
  }

  /** Stops the sway of this node, which moves by itself now; without one, of whatever sways. */
  calm(who = this.#sway.node): void {
    if (this.#sway.node === who) this.#sway.rest();
  }

  /** A thing gives a little, with a soft sound. */
  nudge(thing: Node, gesture?: Gesture, alike?: readonly Node[]): void {
    this.#level.playRemoteSound(AUDIO_URL.NUDGE);
    this.#sway.give(thing, gesture, alike);
  }

  // ---- time --------------------------------------------------------------------------------------

  override update(seconds: number): void {
    if (this.#level.takesTouches) this.isUrged = false;
    this.#goOn();
    this.#watchFlight(seconds);
    if (this.#hint && (this.#hint.seconds -= seconds) <= 0) {
      const { show } = this.#hint;
      this.#hint = undefined;
      show();
    }
    if (this.#hand && !this.#level.takesTouches && !this.#level.isBusy) this.letGuideGo();
    this.#sway.update(seconds);
  }

  /** A thing that flies home after it was let go was not wanted there: it is refused. */
  #watchFlight(seconds: number): void {
    const dropped = this.#dropped;
    if (!dropped) return;
    dropped.seconds += seconds;
    const flies = dropped.thing.live && distance(dropped.thing.worldPosition, dropped.from) > 1;
    if (flies || dropped.seconds > FLIGHT_SECONDS) this.#dropped = undefined;
    if (flies && dropped.isInList)
      this.#level.remarkOn(dropped.thing, dropped.at); // he only wanted to scroll, or to join two things
    else if (flies) this.#refuse(dropped.thing, dropped.at, dropped.place ?? dropped.thing);
  }
}

const placeOf = (node: Node): Whereabouts => ({
  node,
  parent: node.parent,
  own: node.position,
  at: node.worldPosition,
});
const wasTaken = ({ node, parent }: Whereabouts) => node.live && node.parent !== parent;

/** Whether a node has moved by itself, and not only with what it lies on. */
const hasMoved = ({ node, parent, own, at }: Whereabouts): boolean =>
  distance(node.worldPosition, at) > CARRIED && (node.parent !== parent || distance(node.position, own) > 1);

/** Whether a node is what its list scrolls, however small. */
const isScrolled = (node: Node): boolean => node.parent?.closest(ScrollView)?.content === node;

/** Things and people at a place, topmost first, without the ground. */
const thingsAt = (scene: Node, at: Point, inHand?: Node): Node[] =>
  seenAt(scene, at, inHand).flatMap(({ node }) => (isGround(node) ? [] : node));

/** Scrolls the list, or moves the picture, that a thing lies in. False when there is nothing to move. */
function bringIntoSight(thing: Node): boolean {
  const view = thing.parent?.closest<ScrollView | doubleFingerScaleCtl>(ScrollView, doubleFingerScaleCtl);
  return view?.show(thing, SCROLL_SECONDS) ?? false;
}
