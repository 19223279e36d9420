// The gestures of fingers, and the small hand that shows them. Also the ring that points out a place.

import { assets } from '../../engine/assets.ts';
import { clock } from '../../engine/clock.ts';
import { Component } from '../../engine/component.ts';
import type { Point } from '../../engine/geometry.ts';
import { Label } from '../../engine/label.ts';
import { Node } from '../../engine/node.ts';
import { Sprite } from '../../engine/sprite.ts';
import { tween } from '../../engine/tween.ts';
import { levelBox } from '../common/window.ts';
import { touchPlace } from './reach.ts';

export type Way = 'up' | 'down' | 'left' | 'right' | 'sideways' | 'any';

/** How far a finger went each way, from how far it moved. */
export const WAYS: Readonly<Record<Way, (moved: Point) => number>> = {
  up: ({ y }) => y,
  down: ({ y }) => -y,
  left: ({ x }) => -x,
  right: ({ x }) => x,
  sideways: ({ x }) => Math.abs(x),
  any: ({ x, y }) => Math.hypot(x, y),
};

/** Gestures that draw on paper. `mark` may be a tick or a cross: the hand shows both. */
export type Drawn = 'tick' | 'cross' | 'mark';
export type Gesture = 'tap' | 'double' | 'hold' | 'carry' | Way | Drawn;

/** The direction in which a thing gives a little, and the hand pulls. */
export const PULLS: Readonly<Record<Way, Point>> = {
  up: { x: 0, y: 1 },
  down: { x: 0, y: -1 },
  left: { x: -1, y: 0 },
  right: { x: 1, y: 0 },
  sideways: { x: -1, y: 0 },
  any: { x: 0, y: 1.6 }, // pulled away, and not only swiped over
};

/** A finger that goes no further than this has tapped. */
export const TAP_REACH = 50;
/** The same for a thing that can also be carried: further on the finger carries it. */
export const SHORT_TAP_REACH = 15;
/** The reach of a tap, where the thing may as well be pulled somewhere. */
export const ANYWHERE = Number.POSITIVE_INFINITY;
/** A thing that has gone no further was only pushed: that loses nothing. */
export const PUSH = 100;

/** Tells second taps from first ones. */
export class Taps {
  readonly #first = new Map<unknown, number>();

  /** Whether this tap is the second one on the same thing within so many seconds. */
  isSecond(thing: unknown, seconds: number): boolean {
    const before = this.#first.get(thing) ?? Number.NEGATIVE_INFINITY;
    const isSecond = clock.now() - before <= seconds * 1000;
    if (isSecond) this.#first.delete(thing);
    else this.#first.set(thing, clock.now());
    return isSecond;
  }

  /** Returns a function that tells later whether this first tap has stayed the only one. */
  lonely(thing: unknown): () => boolean {
    const since = this.#first.get(thing);
    return () => this.#first.get(thing) === since;
  }
}

const HAND_PICTURE = 'resources/vulko_qiv/level/tip_hand.png';
const RING_PICTURE = 'resources/vulko_qiv/level/tip_ring.png';
const HAND_SIZE = 120;
/** From the tip of the hand's finger to its middle. */
const REACH = { x: 26, y: -52 };
/** How far the hand swipes. */
const SWIPE = 130;
/** How near to the edge of the level it may come, and its shortest swipe there. */
const LEAST = { margin: 15, swipe: 85 } as const;
/** The seconds of each part of a gesture: slow enough to be read. */
const HAND_SECONDS = {
  press: 0.2,
  holds: 1.4,
  swipes: 0.7,
  draws: 0.45,
  carries: 1.3,
  rests: 0.6,
  fades: 0.15,
} as const;

/** The points that a finger passes while it draws, from the middle of the place. */
type Stroke = readonly Point[];
const TICK: Stroke = [
  { x: -45, y: 15 },
  { x: -15, y: -25 },
  { x: 50, y: 40 },
];
const CROSS: readonly Stroke[] = [-1, 1].map(side => [
  { x: side * 40, y: 35 },
  { x: side * -40, y: -35 },
]);
export const STROKES: Readonly<Record<Drawn, readonly Stroke[]>> = {
  tick: [TICK],
  cross: CROSS,
  mark: [TICK, ...CROSS],
};

const isDrawn = (gesture: Gesture): gesture is Drawn => gesture in STROKES;

/** The words beside the hand: a moving hand alone is easily misread. */
const WORDS: Readonly<Record<Gesture, string>> = {
  tap: '点一下',
  double: '点两下',
  hold: '按住不放',
  carry: '拖过去',
  up: '往上滑',
  down: '往下滑',
  left: '往左滑',
  right: '往右滑',
  sideways: '左右滑',
  any: '滑一下',
  tick: '画个钩',
  cross: '画个叉',
  mark: '画钩或画叉',
};
/** The height of the word: below the hand, or above its finger where the level ends. */
const WORD = { below: -82, above: 104, low: -440 } as const;
/** Half the width of the word, and of the hand. */
const HALF = { word: 76, hand: 60 } as const;
const LETTERS = { fontSize: 32, outline: { color: '#4a3558', width: 7 } } as const;

/** Adds a picture of the game's own above all else. It is seen as soon as it has been loaded. */
function showPiece(layer: Node, name: string, url: string, size: number): Node {
  const shown = layer.add(new Node(name));
  Object.assign(shown, { width: size, height: size, zIndex: 9999, opacity: 0 });
  const picture = shown.put(new Sprite());
  assets.texture(url).then(
    texture => void (picture.frame = { texture }),
    error => console.warn(`"${name}" is not to be seen:`, error),
  );
  return shown;
}

/** A ring closes twice round a place, to point it out. */
export function showRing(layer: Node, thing: Node): void {
  const { width, height } = thing.worldBox();
  const ring = showPiece(layer, 'glint', RING_PICTURE, Math.max(130, Math.min(width, height) + 30));
  ring.position = layer.toLocal(thing.worldMiddle);
  const close = () =>
    tween(ring)
      .set({ scale: 1.6 })
      .to(0.5, { scale: 1, opacity: 255 }, 'quadOut')
      .wait(0.3)
      .to(0.2, { opacity: 0 })
      .start()
      .done();
  close()
    .then(() => (thing.live ? close() : undefined)) // it may have been found meanwhile
    .then(() => ring.destroy());
}

/** A thing, or a place on the screen. */
type Spot = Node | Point;
/** Something else may lie over the middle of a thing. */
const touchedAt = (spot: Spot) => (spot instanceof Node && touchPlace(spot)) || placeOf(spot);
const placeOf = (spot: Spot) => (spot instanceof Node ? spot.worldMiddle : spot);

/** Stays on a thing that moves by itself. */
class Follower extends Component {
  #thing: Node | undefined;
  #seen: Point = { x: 0, y: 0 };

  follow(thing: Node | undefined): void {
    this.#thing = thing;
    if (thing) this.#seen = thing.worldMiddle;
  }
  override lateUpdate(): void {
    if (!this.#thing?.live) return;
    const { parent } = this.node;
    const [from, to] = [this.#seen, this.#thing.worldMiddle].map(place => parent!.toLocal(place)) as [Point, Point];
    this.node.x += to.x - from.x;
    this.node.y += to.y - from.y;
    this.#seen = this.#thing.worldMiddle;
  }
}

/** Where a swipe of the hand begins and ends. It stays in the level, whose upper right `corner` is counted from its middle. */
export function pullOnScreen(at: Point, pull: Point, corner: Point): readonly [start: Point, goal: Point] {
  const along = (from: number, way: number, edge: number): readonly [number, number] => {
    if (way === 0) return [from, from];
    const room = edge - LEAST.margin;
    const end = Math.max(-room, Math.min(room, from + way * SWIPE));
    const isShort = (end - from) * Math.sign(way) < Math.abs(way) * LEAST.swipe;
    return [isShort ? end - way * LEAST.swipe : from, end];
  };
  const [x, toX] = along(at.x, pull.x, corner.x);
  const [y, toY] = along(at.y, pull.y, corner.y);
  return [
    { x, y },
    { x: toX, y: toY },
  ];
}

/**
 * Shows a hand that makes a gesture at a place, or carries from there `to` another, over and over until the hand is destroyed.
 */
export function showHand(layer: Node, gesture: Gesture, at: Spot, to?: Spot): Node {
  const hand = showPiece(layer, 'tipHand', HAND_PICTURE, HAND_SIZE);
  const word = hand.add(new Node('word'), { x: 0, y: WORD.below });
  word.put(new Label(), LETTERS).text = WORDS[gesture];
  const { press, holds, swipes, draws, carries, rests, fades } = HAND_SECONDS;
  const isPull = gesture in PULLS;
  const pull = isPull ? PULLS[gesture as Way] : { x: 0, y: gesture === 'carry' ? 0.5 : 0 };
  const follower = hand.put(new Follower());
  let side = 1;
  const pointing = (spot: Point) => ({ x: spot.x + side * REACH.x, y: spot.y + REACH.y });
  const round = () => {
    if ([at, to].some(spot => spot instanceof Node && !spot.live)) return hand.destroy();
    const there = layer.toLocal(touchedAt(at)); // a list may have brought it nearer
    const { x, width, height } = levelBox();
    const { x: edge, y: top } = layer.toLocal({ x: x + width, y: height });
    const [start, goal] = to ? [there, layer.toLocal(placeOf(to))] : pullOnScreen(there, pull, { x: edge, y: top });
    side = Math.max(start.x, goal.x) + REACH.x + HALF.hand > edge ? -1 : 1; // a left hand, where a right one would be cut off
    hand.position = pointing(start);
    follower.follow(at instanceof Node && !isDrawn(gesture) ? at : undefined);
    hand.scaleX = word.scaleX = side;
    const way = [pointing(start).x, pointing(goal).x];
    const over = Math.max(0, Math.max(...way) + HALF.word - edge) + Math.min(0, Math.min(...way) - HALF.word + edge);
    word.x = -side * over;
    word.y = Math.min(start.y, goal.y) < WORD.low ? WORD.above : WORD.below;
    const move = tween(hand).to(fades, { opacity: 255 });
    const down = () => move.to(press, { scaleX: 0.8 * side, scaleY: 0.8 });
    const up = () => move.to(press, { scaleX: side, scaleY: 1 });
    if (isDrawn(gesture)) {
      for (const stroke of STROKES[gesture]) {
        const [first, ...more] = stroke.map(({ x, y }) => pointing({ x: start.x + x, y: start.y + y }));
        move.to(press, first!);
        down();
        for (const corner of more) move.to(draws, corner, 'sineInOut');
        up();
      }
      move.wait(rests).call(round).start();
      return;
    }
    down();
    if (gesture === 'double') {
      up();
      down();
    }
    const isMoving = isPull || to !== undefined || gesture === 'carry';
    if (isMoving) move.call(() => follower.follow(undefined)).to(to ? carries : swipes, pointing(goal), 'sineInOut');
    if (gesture === 'hold') move.wait(holds); // where it is, or where it has gone
    up().wait(rests);
    if (isMoving) move.to(fades, { opacity: 0 });
    move.call(round).start();
  };
  round();
  return hand;
}
