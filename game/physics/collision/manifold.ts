// Part of a physics engine that is meant to be whole, whatever the game calls of it.

import type { Body } from '../body/body.ts';
import { Util } from '../common/util.ts';
import type { Axis } from '../common/vertices.ts';
import type { Contact } from '../constraint/contact.ts';
import { Vector } from '../math/vector.ts';

/** The result of a test of two parts. */
export class Collision {
  /** The side on which they touch. */
  axis: Partial<Axis> = {
    index: 0,
    value: undefined,
    oppositeVertexIndex: undefined,
    supportVertexIndex: undefined,
    opposite: undefined,
    origin: undefined,
    edge: undefined,
  };
  collide = false;
  /** It was found where the last step had found it. */
  isReuse = false;
  declare bodyA: Body;
  declare bodyB: Body;
  declare partA: Body;
  declare partB: Body;
  /** From B to A, one long. */
  readonly normal = new Vector();
  readonly tangent = new Vector();
  readonly contacts: Contact[] = [];
  /** The corner of the other polygon that lies deepest. */
  oppositeClosestIndex: number | undefined;
  prevContacts: readonly Contact[] | undefined;

  readonly #home: Collision[] | undefined;
  #isAway = true;

  /** It goes back to its home when nobody needs it any more, and serves again. */
  constructor(home?: Collision[]) {
    this.#home = home;
  }

  between(partA: Body, partB: Body): this {
    this.#isAway = true;
    this.collide = false;
    this.isReuse = false;
    this.oppositeClosestIndex = undefined;
    this.prevContacts = undefined;
    this.partA = partA;
    this.partB = partB;
    this.bodyA = partA.parent ?? partA;
    this.bodyB = partB.parent ?? partB;
    return this;
  }
  release(): void {
    if (this.#isAway) this.#home?.push(this);
    this.#isAway = false;
  }
}

/** Two parts that touch, or have done so lately. */
export class Manifold {
  readonly bodyA: Body;
  readonly bodyB: Body;
  readonly partA: Body;
  readonly partB: Body;
  readonly id: string;
  /** The latest. It belongs to the step: whoever wants to keep something of it copies it. */
  collision: Collision;
  isActive = true;
  confirmedActive = true;
  readonly timeCreated: number;
  timeUpdated: number;
  friction = 0;
  /** For whoever hears of the collision. */
  restitution = 0;

  constructor(collision: Collision, time: number) {
    this.bodyA = collision.bodyA;
    this.bodyB = collision.bodyB;
    this.partA = collision.partA;
    this.partB = collision.partB;
    this.id = Util.compositeId(this.partA.id, this.partB.id);
    this.collision = collision;
    this.timeCreated = time;
    this.timeUpdated = time;
    this.#mix();
  }

  /** As it is now: a body that wakes has its weight again. */
  get inverseMass(): number {
    return this.bodyA.invMass + this.bodyB.invMass;
  }
  #mix(): void {
    this.friction = Math.sqrt(this.bodyA.friction * this.bodyB.friction) || 0;
    this.restitution = (this.bodyA.restitution + this.bodyB.restitution) / 2;
  }

  update(collision: Collision, time: number): void {
    if (collision.collide) {
      this.#mix();
      this.warmStart(collision);
      this.toggleActive(true, time);
    } else if (this.isActive) this.toggleActive(false, time);
    if (collision !== this.collision) this.collision.release();
    this.collision = collision;
  }

  toggleActive(isActive: boolean, time: number): void {
    this.isActive = isActive;
    if (isActive) this.timeUpdated = time;
  }

  /** Starts with the impulses that held them apart in the last step, at the same corners: a good guess for this one. */
  warmStart(collision: Collision): void {
    const before = collision.prevContacts ?? this.collision.contacts;
    for (const contact of collision.contacts) {
      for (const old of before) {
        if (!contact.equal(old)) continue;
        contact.normalImpulse = old.normalImpulse;
        contact.tangentImpulse = old.tangentImpulse;
      }
    }
    collision.prevContacts = collision.contacts;
  }
}
