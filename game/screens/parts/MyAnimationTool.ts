// Ready-made movements of the interface. Times are in seconds; "base" is the node's scale when the call is made.
// A tool box, meant to be whole: what no screen uses now stays.

import type { Component } from '../../../engine/component.ts';
import type { Point } from '../../../engine/geometry.ts';
import type { Label } from '../../../engine/label.ts';
import type { Node } from '../../../engine/node.ts';
import { type Tween, tween } from '../../../engine/tween.ts';
import { convertPosition } from '../../common/LevelUtil.ts';

const both = (scale: number) => ({ scaleX: scale, scaleY: scale });

/** The entrance of every popup's panel. */
export function showViewAnimation(node: Node): void {
  // An earlier movement still running would pull at the same scale.
  node.stopTweens();
  node.scale = 0;
  tween(node).to(0.3, both(1), 'backOut').start();
}

/**
 * One beat lasts a second: at base 1 the scale goes to 1.1, 0.9 and 1 in 0.4 seconds, then rests
 * for 0.6. Call it while the node has its resting size, since a scale caught in mid-movement would
 * become the base.
 */
export function scaleAnimation_heartbeat(node: Node): void {
  const base = node.scaleX;
  tween(node)
    .to(0.1, both(base + 0.1))
    .to(0.2, both(base - 0.1))
    .to(0.1, both(base))
    .wait(0.6)
    .forever()
    .start();
}

/**
 * Gives a chain that is not started yet, so the callers decide whether it repeats. `dx` and `dy`
 * are added to the scale, not multiplied: base 0.5 with 0.15 swells to 0.65. Both axes return to
 * the base taken from `scaleX`.
 */
const swelling = (node: Node, dx: number, dy: number, seconds: number) => {
  const base = node.scaleX;
  return tween(node)
    .to(seconds, { scaleX: base + dx, scaleY: base + dy })
    .to(seconds, both(base));
};
export function scaleAnimation_continue(node: Node, dx = 0.15, dy = 0.15, seconds = 0.5): void {
  swelling(node, dx, dy, seconds).forever().start();
}
export function scaleAnimation_onec(node: Node, dx = 0.15, dy = 0.15, seconds = 0.5): void {
  swelling(node, dx, dy, seconds).start();
}

/**
 * Five swings of four steps at 0.05 seconds make one second of shaking before the pause. The
 * angles are absolute, so the node ends upright at 0 whatever its angle was before.
 */
const shaking = (node: Node, pause: number, degrees: number) => {
  const chain = tween(node);
  for (let i = 0; i < 5; i++) for (const angle of [degrees, 0, -degrees, 0]) chain.to(0.05, { angle });
  return chain.wait(pause);
};
export function shakeAnimation(node: Node, pause = 5, degrees = 8): void {
  shaking(node, pause, degrees).forever().start();
}
export function shakeAnimationOnec(node: Node, pause = 5, degrees = 8): void {
  shaking(node, pause, degrees).start();
}

export function jumpAnimation(node: Node, hops = 3, pause = 2): void {
  // Each hop returns to this fixed height, so repeated rounds do not drift.
  const { y } = node;
  const chain = tween(node);
  for (let i = 0; i < hops; i++) chain.to(0.12, { y: y + 30 }).to(0.12, { y });
  chain.wait(pause).forever().start();
}

export function moveToTarget(node: Node, target: Node, done?: () => void): void {
  // The start is copied into the chain while it is built, before the node moves. The target's
  // place is also worked out just once, so a target that moves later is not followed. When `done`
  // runs, the node is hidden and back at its start.
  const start = node.position;
  node.active = true;
  tween(node)
    .to(0.5, convertPosition(target, node))
    .set({ ...start, active: false })
    .call(() => done?.())
    .start();
}

/**
 * Hands back the running tween, so the caller can hold on to it.
 */
export function rotateAnimation(node: Node, degrees = 360, period = 4): Tween<Node> {
  return tween(node).by(period, { angle: degrees }).forever().start();
}

/** Stamped on: it falls from above the page and lands. */
export function sealAnimation(node: Node, startScale = 3): void {
  // The base must be read before the next line overwrites the scale. That line also lowers the
  // node by 30, which the last of the three movements makes up again, so it ends at its old
  // height.
  const base = node.scaleX;
  Object.assign(node, { y: node.y - 30, opacity: 50, ...both(startScale) });
  tween(node)
    .together(
      tween(node).to(0.3, both(base), 'cubicIn'),
      tween(node).to(0.3, { opacity: 255 }),
      tween(node).by(0.3, { y: 30 }),
    )
    .start();
}

/**
 * Both angles are absolute; the first swing starts from whatever angle the node has.
 */
export function wingAnimation(node: Node, one: number, other: number): void {
  tween(node).to(1, { angle: one }).to(1, { angle: other }).forever().start();
}

/**
 * `one` and `other` are offsets from the height at the call, and the node goes to `other` first.
 */
export function upDownMoveAnimation(node: Node, seconds: number, one: number, other: number): void {
  const { y } = node;
  tween(node)
    .to(seconds, { y: y + other })
    .to(seconds, { y: y + one })
    .forever()
    .start();
}
/**
 * Unlike the offsets of `upDownMoveAnimation`, `x1` and `x2` are positions themselves.
 */
export function leftRightMoveAnimation(node: Node, seconds: number, x1: number, x2: number): void {
  tween(node).to(seconds, { x: x1 }).to(seconds, { x: x2 }).forever().start();
}

/** Counts a label from one whole number to another. */
export function labelChangeAnimation(host: Component, label: Label, from: number, to: number): void {
  const distance = Math.abs(to - from);
  const step = Math.sign(to - from);
  // Every number gets its own timer, spread over 0.8 seconds: 10 to 6 shows 10, 9, 8, 7, 6 at
  // steps of 0.2. Equal numbers set no timer and leave the label untouched. With fractions the
  // count could stop short of `to`.
  for (let count = 0; distance > 0 && count <= distance; count++) {
    host.after((0.8 * count) / distance, () => void (label.text = from + step * count));
  }
}

export function fingerScaleAnimation(node: Node, seconds = 0.3, depth = 0.2): void {
  const base = node.scaleX;
  tween(node)
    .to(seconds, both(base - depth))
    .to(seconds, both(base))
    .forever()
    .start();
}

export function scaleAppear(node: Node, startScale = 0, overshoot = 0.5, delay = 0, done?: () => void): void {
  // Read before the scale is replaced, or the node would settle at `startScale`. The delay comes
  // after the movement and only holds back `done`.
  const base = node.scaleX;
  node.scale = startScale;
  tween(node)
    .to(0.3, both(base + overshoot))
    .to(0.3, both(base))
    .wait(delay)
    .call(() => done?.())
    .start();
}

export function iconFlyAnimation(node: Node, target: Node, seconds: number, start: Point, done?: () => void): void {
  // Everything a flight changes is set anew, because a flight leaves the node at the target,
  // active, at scale 2 and opacity 0. Hiding or reusing it is left to `done`.
  Object.assign(node, { ...start, ...both(1), opacity: 255, active: true });
  tween(node)
    .to(seconds, convertPosition(target, node))
    .to(0.2, { ...both(2), opacity: 0 })
    .call(() => done?.())
    .start();
}
