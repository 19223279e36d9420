// Small helpers for levels. Import them as a whole: import * as LevelUtil from '…/LevelUtil.ts'

import { distance, type Point } from '../../engine/geometry.ts';
import type { Node } from '../../engine/node.ts';
import { random } from '../../engine/random.ts';
import { Skeleton } from '../../engine/skeleton.ts';
import { TOUCH_KINDS, type Touch, type TouchKind } from '../../engine/touch.ts';

// ---- touch -------------------------------------------------------------------------------------

/** A finger that wandered further was dragging the picture, not tapping. */
const TAP_REACH = 30;

type TouchHandler = (touch: Touch) => void;

/** Calls for a finger on a node: start, move, end. A touch taken away ends as well. */
interface TouchHandlers {
  readonly sFunc?: TouchHandler;
  readonly mFunc?: TouchHandler;
  readonly eFunc?: TouchHandler;
}

/** Owners of the listeners, so that a node's tap and its drag can each be replaced. */
const TAP = { of: 'onClickEvent' };
const DRAG = { of: 'touchEvent' };

function listen(node: Node, owner: object, handlers: Partial<Record<TouchKind, TouchHandler>>): void {
  forget(node, owner);
  for (const [kind, handler] of Object.entries(handlers)) if (handler) node.on(kind, handler, owner);
}

function forget(node: Node, owner: object): void {
  for (const kind of TOUCH_KINDS) node.off(kind, undefined, owner);
}

/**
 * Runs `action` at each tap. A node has one tap action: a new one
 * takes its place. A `button` also counts when the finger slid on it.
 */
export function onClickEvent(node: Node, action: TouchHandler, button = false): void {
  const lift = (touch: Touch) => {
    const onNode = touch.kind === 'touchEnd';
    // A finger at the very edge may tremble out of the node: that is still a tap.
    const stayed = (onNode || touch.lifted) && distance(touch.startAt, touch.at) <= TAP_REACH;
    if (stayed || (button && onNode)) action(touch);
  };
  listen(node, TAP, { touchEnd: lift, touchCancel: lift });
}

/** Follows the fingers on a node. New handlers take the place of those before; the tap action stays. */
export function touchEvent(node: Node, { sFunc, mFunc, eFunc }: TouchHandlers): void {
  listen(node, DRAG, { touchStart: sFunc, touchMove: mFunc, touchEnd: eFunc, touchCancel: eFunc });
}

/** How far a finger has moved, seen from where a thing lies: pictures have any size. */
export function movedFor(node: Node, { at, delta }: Touch): Point {
  const now = node.parent!.toLocal(at);
  const before = node.parent!.toLocal({ x: at.x - delta.x, y: at.y - delta.y });
  return { x: now.x - before.x, y: now.y - before.y };
}

/** Moves a thing with the finger. */
export function follow(node: Node, touch: Touch): void {
  const { x, y } = movedFor(node, touch);
  node.position = { x: node.x + x, y: node.y + y };
}

/** Ends what `onClickEvent` and `touchEvent` began. */
export function clearEvent(node: Node): void {
  forget(node, TAP);
  forget(node, DRAG);
}

// ---- nodes -------------------------------------------------------------------------------------

/** Starts an animation at once. `done` runs at its end, and after each round of one that loops. */
export function playSpineCallBack(figure: Node | Skeleton, name: string, loop: boolean, done?: () => void): void {
  const skeleton = figure instanceof Skeleton ? figure : figure.get(Skeleton);
  if (!skeleton) throw new Error(`"${(figure as Node).name}" has no skeleton that could play "${name}"`);
  skeleton.onComplete = done;
  skeleton.play(name, loop);
}

/** Where `node` must stand to be in the place of `target`. */
export function convertPosition(target: Node, node: Node): Point {
  return node.parent ? node.parent.toLocal(target.worldPosition) : target.worldPosition;
}

/** Shows one child and hides the others. */
export function setChildrenActive(node: Node, index: number): void {
  for (const [i, child] of node.children.entries()) child.active = i === index;
}

export const getWorldPos = (node: Node): Point => node.worldPosition;

export const getDistance = distance;

// ---- data --------------------------------------------------------------------------------------

/** A copy that shares nothing with the level's data. */
export function deepCopy<T>(data: T): T {
  if (Array.isArray(data)) return data.map(deepCopy) as T;
  if (typeof data !== 'object' || data === null) return data;
  return Object.fromEntries(Object.entries(data).map(([key, value]) => [key, deepCopy(value)])) as T;
}

export const copyArray = <T>(list: readonly T[]): T[] => [...list];

/** Shuffles the list itself and returns it. */
export const fisherYatesShuffle = <T>(list: T[]): T[] => shuffle(list, 1);
/** The same, but nothing stays where it was, and no two things change places: all are moved in one single cycle. */
export const sattoloShuffle = <T>(list: T[]): T[] => shuffle(list, 0);
function shuffle<T>(list: T[], mayStay: 0 | 1): T[] {
  for (let i = list.length - 1; i > 0; i--) {
    const j = getRandomInt(0, i + mayStay);
    [list[i], list[j]] = [list[j]!, list[i]!];
  }
  return list;
}

/** From `min` up to but not including `max`. */
export const getRandomInt = (min: number, max: number): number => min + Math.floor(random() * (max - min));

export const getRandomValueInArray = <T>(list: readonly T[]): T => list[getRandomInt(0, list.length)]!;
