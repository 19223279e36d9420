// Beneath every level: no touch goes unanswered, and none is lost while somebody acts or speaks.

import { clock } from '../../engine/clock.ts';
import { Component } from '../../engine/component.ts';
import { distance, type Point } from '../../engine/geometry.ts';
import { Label } from '../../engine/label.ts';
import type { Node } from '../../engine/node.ts';
import { Skeleton } from '../../engine/skeleton.ts';
import { Sprite } from '../../engine/sprite.ts';
import { stage } from '../../engine/stage.ts';
import { type FingerEvent, fingers, takersAt } from '../../engine/touch.ts';
import { AUDIO_URL } from '../common/LevelConstant.ts';
import type { LevelSounds } from '../common/level/sounds.ts';
import { type Gesture, PULLS, showHand } from './gestures.ts';

/** What a level tells of itself. */
export interface Attentive extends LevelSounds {
  readonly takesTouches: boolean;
  /** Touches wait until this is over. */
  readonly isBusy: boolean;
  /** What a thing wants to be done to it now. */
  gestureOn(thing: Node): Gesture | undefined;
}

/** A finger that was lifted so long ago is forgotten. */
const KEPT_SECONDS = 4;
/** The taps of one intention follow each other in this time. */
const TOGETHER_SECONDS = 0.6;
const TAP_REACH = 20;
/** What has moved so far with a finger was carried. */
const CARRIED = 25;
/** What has not begun to fly home by then stays. */
const FLIGHT_SECONDS = 0.15;
/** Larger pictures are the ground on which things stand. */
const GROUND = 560;
const SWAY_SECONDS = 0.4;
/** A second tap may still follow before the hand comes. */
const HAND_SECONDS = 0.4;

type Sway = Readonly<Partial<Record<'x' | 'y' | 'angle' | 'scaleX' | 'scaleY', number>>>;

/** How far a thing gives way by now. */
function swayOf(gesture: Gesture | undefined, share: number): Sway {
  const there = Math.sin(Math.PI * share);
  const shaken = Math.sin(Math.PI * 4 * share) * (1 - share);
  if (gesture === undefined) return { angle: 5 * shaken };
  if (gesture === 'double') return { x: 7 * shaken, angle: 2 * shaken };
  if (gesture === 'carry') return { scaleX: 0.1 * there, scaleY: 0.1 * there };
  if (gesture === 'tap' || gesture === 'hold') return { scaleX: -0.08 * there, scaleY: -0.08 * there };
  const { x, y } = PULLS[gesture];
  return { x: 18 * x * there, y: 18 * y * there };
}

interface Kept extends FingerEvent {
  readonly act: () => void;
  readonly since: number;
  /** What lay under the finger. */
  readonly taker: Node | undefined;
}

interface Hand {
  readonly from: Point;
  at: Point;
  /** What takes the touch, and what is seen there. */
  readonly taker: Node | undefined;
  readonly seen: Node | undefined;
  /** Where they were. */
  readonly places: ReadonlyMap<Node, Point>;
  answered: boolean;
}

const isWithin = (node: Node | undefined, other: Node): boolean =>
  node !== undefined && (node === other || isWithin(node.parent, other));

export class Attention extends Component {
  readonly #level: Attentive;
  #kept: Kept[] = [];
  readonly #hands = new Map<number, Hand>();
  #swaying: { node: Node; gesture: Gesture | undefined; seconds: number; rest: Sway; wrote: Sway } | undefined;
  /** Let go just now: what flies home was not wanted there. */
  #dropped: { thing: Node; at: Point; place: Node | undefined; seconds: number } | undefined;
  #lastVain: Node | undefined;
  #hint: { seconds: number; show: () => void } | undefined;
  readonly #hear = (event: FingerEvent, act: () => void) => this.#take(event, act);

  constructor(level: Attentive) {
    super();
    this.#level = level;
  }

  override onEnable(): void {
    fingers.keeper = this.#hear;
  }
  override onDisable(): void {
    if (fingers.keeper === this.#hear) fingers.keeper = undefined;
    this.#kept = [];
  }

  /** Somebody would like to go on. */
  get isAsked(): boolean {
    return this.#kept.length > 0;
  }

  // ---- touches that wait -------------------------------------------------------------------------

  #take(event: FingerEvent, act: () => void): void {
    const isNew = event.kind === 'touchStart';
    const taker = isNew ? this.#takerAt(event.at!) : undefined;
    if (isNew && taker && !this.#isOurs(taker)) act();
    else if (isNew ? this.#level.isBusy : this.#kept.some(({ id }) => id === event.id)) {
      const since = clock.now();
      if (isNew) this.#kept = this.#kept.filter(kept => since - kept.since < TOGETHER_SECONDS * 1000);
      this.#kept.push({ ...event, act, since, taker });
    } else this.#witness(event, act);
  }

  #takerAt(at: Point): Node | undefined {
    return takersAt(stage.root, at).next().value ?? undefined;
  }
  #isOurs(taker: Node): boolean {
    return isWithin(taker, this.node) || isWithin(this.node, taker);
  }

  /** What waited happens now, if the same thing is still under the finger. */
  #catchUp(): void {
    const isLifted = (id: number) => this.#kept.some(event => event.id === id && event.kind === 'touchEnd');
    const isLate = ({ id, since }: Kept) => clock.now() - since > KEPT_SECONDS * 1000 && isLifted(id);
    if (this.#kept[0] && isLate(this.#kept[0])) this.#kept = [];
    while (this.#kept.length > 0 && !this.#level.isBusy) {
      const next = this.#kept.shift()!;
      const isGone = next.kind === 'touchStart' && this.#takerAt(next.at!) !== next.taker;
      if (isGone || !this.#level.takesTouches) this.#kept = this.#kept.filter(({ id }) => id !== next.id);
      else this.#witness(next, next.act);
    }
  }

  // ---- touches in vain ---------------------------------------------------------------------------

  #witness({ kind, id, at }: FingerEvent, act: () => void): void {
    if (kind === 'touchStart') {
      this.#rest();
      this.#dropped = undefined;
      this.#hint = undefined;
      this.#hands.delete(id);
      if (this.#level.takesTouches) this.#hands.set(id, this.#lookAt(at!));
    }
    const hand = this.#hands.get(id);
    if (hand && at) hand.at = at;
    const goesOn = kind === 'touchStart' || kind === 'touchMove';
    if (!hand || (goesOn && hand.answered)) act();
    else if (goesOn) hand.answered = this.#answers(act);
    else {
      this.#hands.delete(id);
      const carried = [...hand.places].find(([thing, from]) => distance(thing.worldPosition, from) > CARRIED)?.[0];
      const isAnswered = this.#answers(act) || (hand.answered && !carried);
      if (kind === 'touchCancel') return;
      if (carried && !isAnswered) {
        this.#dropped = {
          thing: carried,
          at: carried.worldPosition,
          place: this.#seenAt(hand.at, carried),
          seconds: 0,
        };
      } else if (isAnswered || !(this.#level.takesTouches || this.#level.isBusy)) this.#lastVain = undefined;
      else this.#answer(hand);
    }
  }

  /** Whether the level does anything about it at once. */
  #answers(act: () => void): boolean {
    const before = this.#traces();
    act();
    return before !== this.#traces();
  }

  #lookAt(at: Point): Hand {
    const [taker, seen] = [this.#takerAt(at), this.#seenAt(at)];
    const places = new Map([taker, seen].flatMap(node => (node ? [[node, node.worldPosition]] : [])));
    return { from: at, at, taker, seen, places, answered: false };
  }

  /** All that a level changes at once when it answers a finger. A click is no answer, nor is a thing that flies home. */
  #traces(): string {
    const level = this.#level;
    const traces: unknown[] = level._audioCaches.filter(({ url }) => url !== AUDIO_URL.CLICK).map(({ url }) => url);
    for (const [name, value] of Object.entries(level)) {
      if (name !== 'state' && !['object', 'function'].includes(typeof value)) traces.push(value);
    }
    for (const node of this.node.all()) {
      if (node.live) traces.push(node.id, node.get(Label)?.text, node.get(Skeleton)?.current?.name);
    }
    return traces.join();
  }

  /** The topmost thing or person at a place; what is as large as a wall is the ground. */
  #seenAt(at: Point, except?: Node): Node | undefined {
    const game = this.node.child('game');
    const seen = game ? [...seenBelow(game, at)].filter(node => !except || !isWithin(node, except)) : [];
    return seen.find(node => except && node.get(Skeleton)) ?? seen[0];
  }

  /** The thing gives a little in the direction of what it wants. The second time a hand shows it. */
  #answer({ from, at, taker, seen }: Hand): void {
    const gesture = taker && this.#level.gestureOn(taker);
    const isThing = taker && taker.width < GROUND && [...taker.all()].some(node => node.live && isDrawnOn(node));
    const thing = gesture && isThing ? taker : seen;
    if (!thing) return;
    if (gesture === undefined && distance(from, at) > TAP_REACH) return;
    this.#sway(thing, gesture);
    const isSecond = this.#lastVain === thing;
    this.#lastVain = thing;
    if (!isSecond || gesture === undefined || gesture === 'tap') return;
    const show = () => {
      if (thing.live) showHand(this.node, gesture, from);
    };
    this.#hint = { seconds: HAND_SECONDS, show };
  }

  // ---- swaying -----------------------------------------------------------------------------------

  #sway(node: Node, gesture?: Gesture): void {
    this.#rest();
    this.#level.playRemoteSound(AUDIO_URL.NUDGE);
    const rest: Record<string, number> = {};
    for (const name of Object.keys(swayOf(gesture, 0))) rest[name] = node[name as keyof Sway];
    this.#swaying = { node, gesture, seconds: 0, rest, wrote: rest };
  }

  override update(seconds: number): void {
    this.#catchUp();
    this.#watchFlight(seconds);
    if (this.#hint && (this.#hint.seconds -= seconds) <= 0) {
      this.#hint.show();
      this.#hint = undefined;
    }
    const swaying = this.#swaying;
    if (!swaying) return;
    swaying.seconds += seconds;
    if (swaying.seconds >= SWAY_SECONDS || !swaying.node.live) this.#rest();
    else this.#bend(swayOf(swaying.gesture, swaying.seconds / SWAY_SECONDS));
  }

  #watchFlight(seconds: number): void {
    const dropped = this.#dropped;
    if (!dropped) return;
    dropped.seconds += seconds;
    const flies = dropped.thing.live && distance(dropped.thing.worldPosition, dropped.at) > 1;
    if (flies && dropped.place) this.#sway(dropped.place);
    if (flies || dropped.seconds > FLIGHT_SECONDS) this.#dropped = undefined;
  }

  /** What the level itself moves meanwhile is its own. */
  #bend(by: Sway): void {
    const { node, rest, wrote } = this.#swaying!;
    const now: Record<string, number> = {};
    for (const name of Object.keys(wrote) as (keyof Sway)[]) {
      if (node[name] !== wrote[name]) continue;
      const grows = name.startsWith('scale');
      now[name] = node[name] = grows ? rest[name]! * (1 + (by[name] ?? 0)) : rest[name]! + (by[name] ?? 0);
    }
    this.#swaying!.wrote = now;
  }

  #rest(): void {
    if (!this.#swaying) return;
    this.#bend({});
    this.#swaying = undefined;
  }
}

const isDrawnOn = (node: Node) => node.get(Skeleton) !== undefined || node.get(Sprite)?.frame !== undefined;

function* seenBelow(node: Node, at: Point): Generator<Node> {
  if (!node.live || node.opacity === 0) return;
  for (const child of [...node.children].reverse()) yield* seenBelow(child, at);
  if (isDrawnOn(node) && node.holds(at) && node.width * Math.abs(node.worldMatrix[0]) < GROUND) yield node;
}
