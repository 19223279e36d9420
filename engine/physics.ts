// Things that fall, roll and pile up: circles and boxes. A node with a Body moves by itself; a fixed body holds the
// others up. Whoever is inactive is not there. Time goes in equal ticks, so the same start always has the same end.

import { clock } from './clock.ts';
import { Component, HAIR } from './component.ts';
import { inverse, type Point } from './geometry.ts';

const TICK = 1 / 120;
/** Bodies in a pile push each other on, so all contacts are solved so many times a tick. */
const ROUNDS = 8;
/** Overlaps as small as this are left alone: a pile would tremble otherwise. */
const SLACK = 0.3;
/** Contacts count from this distance on, so that nothing has to sink in before it is held. */
const REACH = 2;
/** The share of an overlap that is undone in a tick, and the fastest way out. */
const UNDONE = 0.15;
const FASTEST_WAY_OUT = 150;
/** Whatever hits more slowly stays where it hits. */
const BOUNCE_SPEED = 80;

export class Body extends Component {
  static override readonly copied = ['radius', 'fixed', 'velocity', 'gravity', 'friction', 'bounce'];
  /** Of a circle around the node's anchor, in the node's own units. Without one the body is a box of the node's size. */
  radius = 0;
  /** Stays where the level puts it. */
  fixed = false;
  /** Units a second, gained each second. */
  gravity = 1400;
  friction = 0.4;
  /** The share of its speed that it keeps when it hits something. */
  bounce = 0.15;

  // Where it is on the screen and how it moves; angles are radians here.
  /** @internal */ x = 0;
  /** @internal */ y = 0;
  /** @internal */ cos = 1;
  /** @internal */ sin = 0;
  /** @internal */ vx = 0;
  /** @internal */ vy = 0;
  /** @internal */ spin = 0;
  /** @internal Half a box's size; a circle's radius twice. */
  halfWidth = 0;
  /** @internal */ halfHeight = 0;
  /** @internal One divided by the mass, and by what it takes to turn it. Nothing moves a fixed body. */
  lightness = 0;
  /** @internal */ ease = 0;
  /** @internal */ number = 0;
  #turned = 0;
  #shown = { x: Number.NaN, y: 0, angle: 0, scaleX: 1 };

  /** Units a second. */
  get velocity(): Point {
    return { x: this.vx, y: this.vy };
  }
  set velocity({ x, y }: Point) {
    [this.vx, this.vy] = [x, y];
  }

  override onEnable(): void {
    this.number = ++numbers;
    bodies.push(this);
    this.look();
  }

  override onDisable(): void {
    bodies.splice(bodies.indexOf(this), 1);
    if (bodies.length === 0) reset();
  }

  override update(seconds: number): void {
    if (clock.elapsed === steppedAt) return; // the first body has moved them all
    steppedAt = clock.elapsed;
    step(seconds);
  }

  /** @internal Reads the place from the node, which the level may have moved. */
  look(): void {
    const { node, radius } = this;
    const { x, y, angle, scaleX } = node;
    const shown = this.#shown;
    const isShown = x === shown.x && y === shown.y && angle === shown.angle && scaleX === shown.scaleX;
    if (isShown && !this.fixed) return;
    const [a, b, c, d, worldX, worldY] = node.worldMatrix;
    const [wide, high] = [Math.hypot(a, b), Math.hypot(c, d)];
    Object.assign(this, { x: worldX, y: worldY, cos: a / (wide || 1), sin: b / (wide || 1) });
    this.halfWidth = (radius || node.width / 2) * wide;
    this.halfHeight = radius ? this.halfWidth : (node.height / 2) * high;
    const [width, height] = [this.halfWidth, this.halfHeight];
    const mass = radius ? Math.PI * width * width : 4 * width * height;
    const inertia = mass * (radius ? (width * width) / 2 : (width * width + height * height) / 3);
    this.lightness = this.fixed || !mass ? 0 : 1 / mass;
    this.ease = this.fixed || !mass ? 0 : 1 / inertia;
    this.#shown = { x, y, angle, scaleX };
  }

  /** @internal */
  move(): void {
    this.x += this.vx * TICK;
    this.y += this.vy * TICK;
    const turn = this.spin * TICK;
    this.#turned += turn;
    const [cos, sin] = [this.cos - this.sin * turn, this.sin + this.cos * turn];
    const length = Math.hypot(cos, sin);
    [this.cos, this.sin] = [cos / length, sin / length];
  }

  /** @internal Brings the node to where the body has come. */
  show(): void {
    const { node, x, y } = this;
    const [a, b, c, d, left, up] = inverse(node.parent!.worldMatrix);
    node.x = a * x + c * y + left;
    node.y = b * x + d * y + up;
    node.angle += (this.#turned * 180) / Math.PI;
    this.#turned = 0;
    this.#shown = { x: node.x, y: node.y, angle: node.angle, scaleX: node.scaleX };
  }
}

/** A place where two bodies touch. It lasts as long as they do: what it needed in one tick is a good guess for the next. */
class Contact {
  readonly a: Body;
  readonly b: Body;
  /** The last tick in which they touched. */
  tick = 0;
  /** The way from a to b. */
  nx = 0;
  ny = 0;
  /** The place, seen from the middle of each. */
  ax = 0;
  ay = 0;
  bx = 0;
  by = 0;
  /** How fast they shall part, or may still come closer. */
  parting = 0;
  /** How hard it is to push them apart, and along each other. */
  mass = 0;
  slideMass = 0;
  /** What was needed so far. */
  push = 0;
  rub = 0;

  constructor(a: Body, b: Body) {
    this.a = a;
    this.b = b;
  }

  /** Pushes them apart, and rubs them along each other. */
  shove(push: number, rub: number): void {
    const { a, b } = this;
    const px = this.nx * push - this.ny * rub;
    const py = this.ny * push + this.nx * rub;
    a.vx -= px * a.lightness;
    a.vy -= py * a.lightness;
    a.spin -= (this.ax * py - this.ay * px) * a.ease;
    b.vx += px * b.lightness;
    b.vy += py * b.lightness;
    b.spin += (this.bx * py - this.by * px) * b.ease;
  }

  solve(): void {
    const { a, b, nx, ny } = this;
    const vx = b.vx - b.spin * this.by - a.vx + a.spin * this.ay;
    const vy = b.vy + b.spin * this.bx - a.vy - a.spin * this.ax;
    const push = Math.max(0, this.push + (this.parting - vx * nx - vy * ny) * this.mass);
    const grip = Math.min(a.friction, b.friction) * push;
    const rub = Math.min(grip, Math.max(-grip, this.rub - (vy * nx - vx * ny) * this.slideMass));
    this.shove(push - this.push, rub - this.rub);
    this.push = push;
    this.rub = rub;
  }
}

const bodies: Body[] = [];
const contacts = new Map<number, Contact>();
let numbers = 0;
let ticks = 0;
/** Time that is not a whole tick yet. */
let left = 0;
let steppedAt = Number.NaN;

function reset(): void {
  contacts.clear();
  numbers = 0;
  ticks = 0;
  left = 0;
  steppedAt = Number.NaN;
}

function step(seconds: number): void {
  for (const body of bodies) body.look();
  const loose = bodies.filter(body => body.lightness > 0);
  const fixed = bodies.filter(body => body.lightness === 0);
  left += seconds;
  for (; left >= TICK - HAIR; left -= TICK) tick(loose, fixed);
  for (const body of loose) body.show();
}

function tick(loose: readonly Body[], fixed: readonly Body[]): void {
  ticks++;
  for (const body of loose) body.vy -= body.gravity * TICK;
  for (let i = 0; i < loose.length; i++) {
    const body = loose[i]!;
    for (const other of fixed) if (isNear(body, other)) meet(other, body);
    for (let j = i + 1; j < loose.length; j++) if (isNear(body, loose[j]!)) meet(body, loose[j]!);
  }
  for (const [key, contact] of contacts) if (contact.tick !== ticks) contacts.delete(key);
  const all = [...contacts.values()];
  for (const contact of all) contact.shove(contact.push, contact.rub);
  for (let round = 0; round < ROUNDS; round++) for (const contact of all) contact.solve();
  for (const body of loose) body.move();
}

// ---- who touches whom ------------------------------------------------------------------------------

const reachOf = (body: Body) => (body.radius ? body.halfWidth : body.halfWidth + body.halfHeight);

function isNear(a: Body, b: Body): boolean {
  const reach = reachOf(a) + reachOf(b) + REACH;
  return Math.abs(a.x - b.x) < reach && Math.abs(a.y - b.y) < reach;
}

function meet(a: Body, b: Body): void {
  if (a.radius && b.radius) circlesMeet(a, b);
  else if (b.radius) boxMeetsCircle(a, b, 1);
  else if (a.radius) boxMeetsCircle(b, a, -1);
  else boxesMeet(a, b);
}

function circlesMeet(a: Body, b: Body): void {
  const dx = b.x - a.x;
  const dy = b.y - a.y;
  const apart = Math.sqrt(dx * dx + dy * dy);
  const nx = apart ? dx / apart : 0;
  const ny = apart ? dy / apart : 1;
  touch(a, b, 0, nx, ny, apart - a.halfWidth - b.halfWidth, a.x + nx * a.halfWidth, a.y + ny * a.halfWidth);
}

/** `way` is -1 when the circle comes first in the contact. */
function boxMeetsCircle(box: Body, circle: Body, way: 1 | -1): void {
  const { cos, sin, halfWidth, halfHeight } = box;
  const [dx, dy] = [circle.x - box.x, circle.y - box.y];
  const [x, y] = [dx * cos + dy * sin, dy * cos - dx * sin];
  const nearX = Math.min(halfWidth, Math.max(-halfWidth, x));
  const nearY = Math.min(halfHeight, Math.max(-halfHeight, y));
  let apart = Math.hypot(x - nearX, y - nearY);
  let [nx, ny] = [(x - nearX) / apart, (y - nearY) / apart];
  if (apart === 0) {
    // Its middle is inside: out by the nearest side.
    const [byX, byY] = [halfWidth - Math.abs(x), halfHeight - Math.abs(y)];
    [nx, ny] = byX < byY ? [Math.sign(x) || 1, 0] : [0, Math.sign(y) || 1];
    apart = -Math.min(byX, byY);
  }
  const [outX, outY] = [nx * cos - ny * sin, nx * sin + ny * cos];
  const [placeX, placeY] = [circle.x - outX * circle.halfWidth, circle.y - outY * circle.halfWidth];
  const [a, b] = way === 1 ? [box, circle] : [circle, box];
  touch(a, b, 0, outX * way, outY * way, apart - circle.halfWidth, placeX, placeY);
}

/** The side that they overlap least at holds; the other box touches it with the ends of one of its edges. */
function boxesMeet(a: Body, b: Body): void {
  let best = { gap: Number.NEGATIVE_INFINITY, on: a, nx: 0, ny: 0, depth: 0, breadth: 0 };
  for (const on of [a, b]) {
    const other = on === a ? b : a;
    const sides = [
      [on.cos, on.sin, on.halfWidth, on.halfHeight],
      [-on.sin, on.cos, on.halfHeight, on.halfWidth],
    ] as const;
    for (const [sx, sy, depth, breadth] of sides) {
      const along = (other.x - on.x) * sx + (other.y - on.y) * sy;
      const extent =
        Math.abs(other.cos * sx + other.sin * sy) * other.halfWidth +
        Math.abs(other.cos * sy - other.sin * sx) * other.halfHeight;
      const gap = Math.abs(along) - depth - extent;
      const way = along < 0 ? -1 : 1;
      if (gap > best.gap + SLACK / 10) best = { gap, on, nx: sx * way, ny: sy * way, depth, breadth };
    }
  }
  if (best.gap > REACH) return;
  const { on, nx, ny, depth, breadth } = best;
  const other = on === a ? b : a;
  const corners = [-1, 1].flatMap(u =>
    [-1, 1].map(v => {
      const [w, h] = [u * other.halfWidth, v * other.halfHeight];
      const [x, y] = [other.x + w * other.cos - h * other.sin - on.x, other.y + w * other.sin + h * other.cos - on.y];
      return { out: x * nx + y * ny, side: y * nx - x * ny };
    }),
  );
  corners.sort((p, q) => p.out - q.out);
  const ends = [corners[0]!, corners[1]!].sort((p, q) => p.side - q.side);
  const [from, to] = [ends[0]!, ends[1]!];
  const slope = (to.out - from.out) / (to.side - from.side || 1);
  const way = on === a ? 1 : -1;
  for (const [i, end] of ends.entries()) {
    const side = Math.min(breadth, Math.max(-breadth, end.side));
    const out = from.out + (side - from.side) * slope;
    touch(a, b, i, nx * way, ny * way, out - depth, on.x + nx * out - ny * side, on.y + ny * out + nx * side);
  }
}

/** How hard it is to push two bodies apart at a place, in a direction. */
function massAt({ a, b, ax, ay, bx, by }: Contact, x: number, y: number): number {
  const [turnA, turnB] = [ax * y - ay * x, bx * y - by * x];
  return 1 / (a.lightness + b.lightness + a.ease * turnA * turnA + b.ease * turnB * turnB);
}

function touch(a: Body, b: Body, corner: number, nx: number, ny: number, gap: number, x: number, y: number): void {
  if (gap > REACH) return;
  const key = (a.number * 65536 + b.number) * 2 + corner;
  let contact = contacts.get(key);
  if (!contact) {
    contact = new Contact(a, b);
    contacts.set(key, contact);
  }
  contact.tick = ticks;
  contact.nx = nx;
  contact.ny = ny;
  contact.ax = x - a.x;
  contact.ay = y - a.y;
  contact.bx = x - b.x;
  contact.by = y - b.y;
  contact.mass = massAt(contact, nx, ny);
  contact.slideMass = massAt(contact, -ny, nx);
  const vx = a.vx - a.spin * contact.ay - b.vx + b.spin * contact.by;
  const vy = a.vy + a.spin * contact.ax - b.vy - b.spin * contact.bx;
  const closing = vx * nx + vy * ny;
  contact.parting = gap > 0 ? -gap / TICK : Math.min(FASTEST_WAY_OUT, (UNDONE * Math.max(0, -gap - SLACK)) / TICK);
  const hits = closing > BOUNCE_SPEED && closing * TICK > gap;
  if (hits) contact.parting = Math.max(contact.parting, closing * Math.max(a.bounce, b.bounce));
}
