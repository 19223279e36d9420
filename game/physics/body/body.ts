// Part of a physics engine that is meant to be whole, whatever the game calls of it.

import { Bound } from '../common/bound.ts';
import { Util } from '../common/util.ts';
import { Vector } from '../math/vector.ts';

export const bodyType = { circle: 'circle', polygon: 'polygon', composite: 'composite' } as const;
export type bodyType = (typeof bodyType)[keyof typeof bodyType];

/** Options of a new body. */
export interface BodyOptions {
  /** Without a mass, the density and the size make it. */
  mass?: number;
  density?: number;
  friction?: number;
  restitution?: number;
  static?: boolean;
  kinetic?: boolean;
  /** Bodies of one group pass through each other; 0 is no group. */
  mask?: number;
  ignoreGravity?: boolean;
  velocity?: { x: number; y: number };
  angularVelocity?: number;
}

/** A world as the bodies in it need it. */
export interface Surroundings {
  /** The share of its speed that a body loses in a second. */
  readonly airFriction: number;
  readonly sleeping: { wake(body: Body): void };
}

/** As smooth as polished wood. */
const FRICTION = 0.2;

/** How fast `motion` rises. It falls at once: who only trembles in a heap is at rest. */
const HASTE = 0.1;

/** Nothing moves what has no weight, or an endless one. */
const inverse = (weight: number) => (weight > 0 ? 1 / weight : 0);

/** Something that moves. How it looks from outside is the matter of its shape. */
export abstract class Body {
  readonly id = Util.id();
  readonly stringId = `body${this.id}`;
  readonly type: bodyType;
  /** A simple body is its only part. */
  parts: readonly Body[] = [this];
  parent: Body | undefined;

  /** The centre of mass, the same object for the whole life: joints and composites hold on to it. */
  readonly position = new Vector();
  readonly origin = new Vector();
  /** A part turns around the middle of its composite. */
  rotateCenter = this.position;
  rotation = 0;
  /** Units, and radians, a second. */
  readonly velocity = new Vector();
  angularVelocity = 0;
  readonly force = new Vector();

  mass = 0;
  invMass = 0;
  inertia = 0;
  invInertia = 0;
  area = 0;
  density = 1;
  friction = FRICTION;
  restitution = 0;

  /** Stays where the client puts it. */
  static = false;
  /** Moves by its own speed, whatever it meets. */
  kinetic = false;
  mask = 0;
  ignoreGravity = false;
  jointed = false;

  sleeping = false;
  sleepCounter = 0;
  /** How far it has lately moved in a step, squared. */
  motion = 0;

  bound = new Bound();
  /** Whom it has touched, until they have been apart for a while. */
  readonly contactBodies: Record<string, Body> = {};
  render: (body: Body, dt: number) => void = () => {};
  #world: Surroundings | undefined;

  constructor(options: object, type: bodyType) {
    this.type = type;
    Util.merge(this, options);
    this.beforeInitializeProperties(options);
    this.area = this.getArea();
    this.mass ||= this.density * this.area;
    if (this.area > 0) this.density = this.mass / this.area;
    const { x, y } = this.getCentroid();
    this.position.set(x, y);
    this.bound = this.getBound();
    this.inertia = this.getInertia();
    this.afterInitializeProperties();
    this.#weigh();
  }

  // ---- its shape -----------------------------------------------------------------------------------

  protected beforeInitializeProperties(_options: object): void {}
  protected afterInitializeProperties(): void {}
  abstract getArea(): number;
  abstract getCentroid(): Vector;
  /** The effort of turning it. */
  abstract getInertia(centre?: Vector): number;
  abstract getBound(): Bound;
  /** Moves and turns the shape after the position. */
  abstract translate(dx: number, dy: number): void;
  abstract rotate(angle: number): void;
  abstract isContains(x: number, y: number): boolean;

  getInvInertia(): number {
    return this.#isHeld ? 0 : inverse(this.inertia);
  }
  get #isHeld(): boolean {
    return this.static || this.kinetic || this.sleeping;
  }
  #weigh(): void {
    this.invMass = this.#isHeld ? 0 : inverse(this.mass);
    this.invInertia = this.getInvInertia();
  }

  // ---- how it moves --------------------------------------------------------------------------------

  applyForce({ x, y }: Vector): void {
    this.force.set(this.force.x + x, this.force.y + y);
  }
  clearForce(): void {
    this.force.set(0, 0);
  }
  /** A push at a place, seen from the middle. */
  applyImpulse(impulse: Vector, offset: Vector): void {
    this.velocity.x += impulse.x * this.invMass;
    this.velocity.y += impulse.y * this.invMass;
    this.angularVelocity += this.invInertia * offset.cro(impulse);
  }

  integrateForces(dt: number): void {
    const { velocity, force, invMass } = this;
    const kept = Math.max(0, 1 - (this.#world?.airFriction ?? 0) * dt);
    // A body that weighs endlessly is pulled by an endless force, and stays.
    if (invMass > 0) velocity.set(velocity.x + force.x * invMass * dt, velocity.y + force.y * invMass * dt);
    velocity.scl(kept, velocity);
    this.angularVelocity *= kept;
  }
  integrateVelocities(dt: number): void {
    if (this.static || this.sleeping || this.isLost) {
      this.#halt();
      return;
    }
    const dx = this.velocity.x * dt;
    const dy = this.velocity.y * dt;
    const angle = this.angularVelocity * dt;
    this.#moveBy(dx, dy);
    if (angle !== 0) {
      this.rotation += angle;
      this.rotate(angle);
    }
    const moved = dx * dx + dy * dy + (this.invMass && angle * angle * this.inertia * this.invMass);
    this.motion = moved < this.motion ? moved : this.motion + (moved - this.motion) * HASTE;
  }
  #moveBy(dx: number, dy: number): void {
    this.position.set(this.position.x + dx, this.position.y + dy);
    this.translate(dx, dy);
  }
  #halt(): void {
    this.velocity.set(0, 0);
    this.angularVelocity = 0;
    this.motion = 0;
  }

  /** Wakes it, and whoever leans on it. Numbers that are none change nothing. */
  setPosition(x: number, y: number): void {
    const [dx, dy] = [x - this.position.x, y - this.position.y];
    if (!Number.isFinite(dx + dy) || (dx === 0 && dy === 0)) return;
    this.#moveBy(dx, dy);
    this.#rouse();
  }
  /** Has no place, or no speed, that could be told in numbers: it touches nobody. */
  get isLost(): boolean {
    const { position, velocity, bound } = this;
    return !Number.isFinite(
      position.x + position.y + velocity.x + velocity.y + this.angularVelocity + bound.min.x + bound.max.y,
    );
  }

  // ---- what it hears -------------------------------------------------------------------------------

  onCollide(other: Body, _collision: object): void {
    this.contactBodies[other.stringId] = other;
  }
  #rouse(): void {
    this.#world?.sleeping.wake(this);
    for (const id in this.contactBodies) this.#world?.sleeping.wake(this.contactBodies[id]!);
  }

  /** Asleep it is a rock: what lands softly on it does not push it down. */
  sleepStart(): void {
    this.#weigh();
  }
  sleepEnd(): void {
    this.#weigh();
  }

  beforeAppend(world: Surroundings): void {
    this.#world = world;
  }
  afterAppend(): void {}
  beforeRemove(): void {
    this.#rouse();
  }
  afterRemove(): void {
    this.#world = undefined;
    this.motion = 0;
  }

  setMask(mask: number): void {
    for (const part of this.parts) part.mask = mask;
    this.mask = mask;
  }
  setRender(render: (body: Body, dt: number) => void): void {
    this.render = render;
  }
}
