// Bones that lie along a curve.

import { angleOf, shortest } from './bone.ts';
import type { Body } from './data.ts';
import type { ConstraintFile } from './format.ts';
import type { Slot } from './slot.ts';

/** Straight pieces that each curve is measured in. */
const PIECES = 24;
const RADIANS = Math.PI / 180;

interface Spot {
  readonly x: number;
  readonly y: number;
  /** Where the path leads there. */
  readonly angle: number;
}

/** A path as straight pieces: its corners, and how far along it each of them is. */
class Line {
  readonly #xs: number[] = [];
  readonly #ys: number[] = [];
  readonly #marks: number[] = [];
  readonly #isClosed: boolean;

  constructor(body: Body, slot: Slot) {
    const { closed = false, constantSpeed = true, lengths = [] } = slot.shape!.file;
    this.#isClosed = closed;
    const at: number[] = [];
    body.corners(slot, at);
    // Each point has a place before and a place after it that pull at the curve.
    const points = at.length / 6;
    const curves = closed ? points : points - 1;
    let [far, marked] = [0, 0];
    for (let i = 0; i < curves; i++) {
      const places = [i * 6 + 2, i * 6 + 4, ((i + 1) % points) * 6, ((i + 1) % points) * 6 + 2];
      const ends = lengths[i] ?? 0;
      for (let piece = i === 0 ? 0 : 1; piece <= PIECES; piece++) {
        const t = piece / PIECES;
        const shares = [(1 - t) ** 3, 3 * t * (1 - t) ** 2, 3 * t * t * (1 - t), t ** 3];
        const x = places.reduce((sum, place, k) => sum + at[place]! * shares[k]!, 0);
        const y = places.reduce((sum, place, k) => sum + at[place + 1]! * shares[k]!, 0);
        if (i + piece > 0) far += Math.hypot(x - this.#xs.at(-1)!, y - this.#ys.at(-1)!);
        this.#xs.push(x);
        this.#ys.push(y);
        this.#marks.push(constantSpeed ? far : marked + (ends - marked) * t);
      }
      marked = ends;
    }
  }

  get length(): number {
    return this.#marks.at(-1) ?? 0;
  }

  /** The place so far along. Beyond the ends an open path goes straight on. */
  at(far: number): Spot {
    const [xs, ys, marks] = [this.#xs, this.#ys, this.#marks];
    const place = this.#isClosed && this.length > 0 ? far - Math.floor(far / this.length) * this.length : far;
    const after = marks.findIndex((mark, i) => i > 0 && mark >= place);
    const i = after < 0 ? marks.length - 1 : after;
    const [x, y] = [xs[i - 1]!, ys[i - 1]!];
    const [wayX, wayY] = [xs[i]! - x, ys[i]! - y];
    const share = (place - marks[i - 1]!) / (marks[i]! - marks[i - 1]! || 1);
    return { x: x + wayX * share, y: y + wayY * share, angle: angleOf(wayX, wayY) };
  }
}

export function followPath(rule: ConstraintFile): (body: Body, strength: readonly number[]) => void {
  const { target, positionMode = 'percent', spacingMode = 'length', rotateMode = 'tangent', rotation = 0 } = rule;
  return (body, strength) => {
    const [position, spacing, turn, moveX, moveY] = strength as [number, number, number, number, number];
    const slot = body.slots.find(({ file }) => file.name === target);
    if (slot?.shape?.kind !== 'path') return;
    const line = new Line(body, slot);
    const bones = rule.bones.map(name => body.bone(name));
    const long = bones.map(bone => Math.hypot(bone.a, bone.b) * bone.length);
    const all = long.reduce((sum, length) => sum + length, 0) || 1;
    const gaps = bones.map((bone, i) => {
      if (spacingMode === 'percent') return spacing * line.length;
      if (spacingMode === 'proportional') return (long[i]! / all) * spacing * line.length;
      const grown = bone.length > 0 ? long[i]! / bone.length : 1;
      return Math.max(0, (spacingMode === 'length' ? bone.length : 0) + spacing) * grown;
    });
    let far = positionMode === 'percent' ? position * line.length : position;
    const spots = [line.at(far), ...gaps.map(gap => line.at((far += gap)))];
    for (const [i, bone] of bones.entries()) {
      const [here, next] = [spots[i]!, spots[i + 1]!];
      bone.worldX += (here.x - bone.worldX) * moveX;
      bone.worldY += (here.y - bone.worldY) * moveY;
      const isChain = rotateMode !== 'tangent' && gaps[i]! > 0;
      const goal = isChain ? angleOf(next.x - here.x, next.y - here.y) : here.angle;
      const turned = shortest(goal + (rotation as number) - angleOf(bone.a, bone.b)) * turn * RADIANS;
      const [cos, sin] = [Math.cos(turned), Math.sin(turned)];
      const reach = Math.hypot(next.x - here.x, next.y - here.y);
      const grown = rotateMode === 'chainScale' && long[i]! > 0 ? (reach / long[i]! - 1) * turn + 1 : 1;
      const { a, b, c, d } = bone;
      [bone.a, bone.b] = [(cos * a - sin * b) * grown, (sin * a + cos * b) * grown];
      [bone.c, bone.d] = [cos * c - sin * d, sin * c + cos * d];
    }
    for (const bone of bones) bone.settle();
  };
}
