// Remembers how a scene looks and what its level has in its fields, so that a revive can bring it back.

import { Label } from '../../engine/label.ts';
import type { Node } from '../../engine/node.ts';
import { Skeleton } from '../../engine/skeleton.ts';
import { Sprite } from '../../engine/sprite.ts';
import { runningTweens, type Tween } from '../../engine/tween.ts';
import { NodeAnimation } from '../common/component/NodeAnimation.ts';
import { tapEffecter } from '../common/component/tapEffecter.ts';

/**
 * Remembers the state of a node and of all below it. Returns a function that brings it back: what moves for ever moves on, what
 * was on its way has arrived, and what was added meanwhile is removed.
 */
export function remember(tree: Node): () => void {
  for (const node of tree.all()) node.get(tapEffecter)?.release(); // the finger will be gone
  const moving = runningTweens();
  const before = [...tree.all()].map(node => ({ node, restore: rememberNode(node, moving.get(node) ?? []) }));
  const known = new Set(before.map(({ node }) => node));
  return () => {
    for (const node of [...tree.all()]) if (!known.has(node)) node.destroy();
    for (const { node, restore } of before) if (node.valid) restore();
  };
}

function rememberNode(node: Node, movements: readonly Tween<object>[]): () => void {
  const { parent, active, zIndex, x, y, scaleX, scaleY, angle, width, height, opacity, color } = node;
  const text = node.get(Label)?.text;
  const frame = node.get(Sprite)?.frame;
  const figure = node.get(Skeleton);
  const look = figure?.look;
  const animation = figure?.current && { ...figure.current };
  const lives = node.getAll(NodeAnimation).filter(life => life.enabled);
  const own = movements.filter(movement => !lives.some(life => life.moving === movement));
  const goOn = own.map(movement => movement.remember());
  return () => {
    node.stopTweens();
    if (parent && node.parent !== parent) node.setParent(parent);
    Object.assign(node, { active, zIndex, x, y, scaleX, scaleY, angle, width, height, opacity, color });
    if (text !== undefined) node.get(Label)!.text = text;
    if (frame) node.get(Sprite)!.frame = frame;
    if (look) figure!.look = look;
    if (figure) figure.onComplete = undefined;
    if (figure && animation && figure.current?.name !== animation.name) figure.play(animation.name, animation.loop);
    for (const life of lives) Object.assign(life, { enabled: false }).enabled = true; // begins anew
    for (const move of goOn) move();
  };
}

/**
 * The type of a #field that a revive may forget, such as what a finger has hold of. All else that changes in a play has to be in
 * open fields, as a revive restores only those; a test finds others. What goes on right now stands in `ongoing`.
 */
export type Fleeting<T = boolean> = T;

const isRecord = (value: unknown): value is Record<string, unknown> =>
  typeof value === 'object' && value !== null && Object.getPrototypeOf(value) === Object.prototype;

/** The value of a field now: a list, a set, a map or a record with its entries. */
export function copyOf(value: unknown): unknown {
  if (Array.isArray(value)) return [...value];
  if (value instanceof Set) return new Set(value);
  if (isRecord(value)) return { ...value };
  return value instanceof Map ? new Map(value) : value;
}

/** Puts back the value that `copyOf` kept. A list, set, map or record stays the same one, for others who hold it. */
export function refill(now: unknown, before: unknown): unknown {
  if (Array.isArray(before) && Array.isArray(now)) now.splice(0, now.length, ...before);
  else if (before instanceof Set && now instanceof Set) {
    now.clear();
    for (const one of before) now.add(one);
  } else if (before instanceof Map && now instanceof Map) {
    now.clear();
    for (const [key, one] of before) now.set(key, one);
  } else if (isRecord(before) && isRecord(now)) {
    for (const key of Object.keys(now)) if (!(key in before)) delete now[key];
    Object.assign(now, before);
  } else return before;
  return now;
}

/** Remembers what is in a list, set, map or record. Returns a function that puts it back. */
export function rememberEntries(holder: object): () => void {
  const before = copyOf(holder);
  return () => void refill(holder, before);
}

/** Fields of a level that a revive leaves alone: they never change during the play, or were paid for. */
const LEFT_ALONE = new Set([
  ...['node', 'given', 'levelID', 'folder', 'takes', 'texts', 'preloadAsset', 'levelJSON', 'table'],
  ...['dict', 'cwNode', 'dgNode', 'titleNode', 'useCountDown', '_isSlow', 'ongoing'],
]);

/** Remembers the plain fields of a level, its lists, sets and maps included. Returns a function that puts them back. */
export function rememberFields(level: object): () => void {
  const fields = Object.entries(level).filter(([name]) => !LEFT_ALONE.has(name));
  const before = fields.map(([name, value]) => [name, copyOf(value)] as const);
  const now = level as Record<string, unknown>;
  return () => {
    for (const [name, value] of before) now[name] = refill(now[name], value);
  };
}
