// Part of a physics engine that is meant to be whole, whatever the game calls of it.

import type { Body } from '../body/body.ts';
import { Util } from '../common/util.ts';
import { _tempVector1, _tempVector2, Vector } from '../math/vector.ts';

/** A place where two bodies touch. */
export class Contact {
  /** The corners that meet there; a circle has none. */
  id: [number, number] | undefined;
  readonly position = new Vector();
  depth = 0;
  /** Impulses that held them apart, and that held them fast. */
  normalImpulse = 0;
  tangentImpulse = 0;
  /** How heavy they are there: along the normal, and along the tangent. */
  shareNormal = 0;
  shareTangent = 0;
  /** How fast they shall part because they overlap. */
  velocityBias = 0;
  readonly offsetA = new Vector();
  readonly offsetB = new Vector();

  begin(position: Vector, from?: number, to?: number): this {
    this.position.x = position.x;
    this.position.y = position.y;
    this.normalImpulse = 0;
    this.tangentImpulse = 0;
    if (from === undefined || to === undefined) this.id = undefined;
    else {
      this.#corners[0] = from;
      this.#corners[1] = to;
      this.id = this.#corners;
    }
    return this;
  }
  readonly #corners: [number, number] = [0, 0];

  /** Whether the same corners meet in both. */
  equal({ id }: Contact): boolean {
    const own = this.id;
    if (!id || !own) return false;
    return (own[0] === id[0] && own[1] === id[1]) || (own[0] === id[1] && own[1] === id[0]);
  }
}

/** Contacts that are over serve again: a heap leaves no rubbish behind. */
const spare: Contact[] = [];

/** The contact at that place of a list. */
export const contactAt = (contacts: Contact[], i: number): Contact => (contacts[i] ??= spare.pop() ?? new Contact());

export function shorten(contacts: Contact[], length: number): Contact[] {
  while (contacts.length > length) spare.push(contacts.pop()!);
  return contacts;
}

/** Two bodies that touch, as the solver sees them. */
interface Touching {
  readonly isActive: boolean;
  readonly friction: number;
  readonly inverseMass: number;
  readonly collision: {
    readonly bodyA: Body;
    readonly bodyB: Body;
    /** From B to A. */
    readonly normal: Vector;
    readonly tangent: Vector;
    readonly contacts: readonly Contact[];
    readonly isReuse: boolean;
  };
}

/** Keeps bodies from sinking into each other, and rubs them along each other: sequential impulses with warm starting. */
export class ContactConstraint {
  /** Overlaps as small as this are left alone: what rests would tremble otherwise. */
  slop = 0.01;
  /** The share of an overlap that goes in a sixtieth of a second. */
  biasFactor = 0.2;
  /** Reused contacts that part at more than the root of this begin anew. */
  restFactor = 24;

  static create(id: Contact['id'], position: Vector, depth: number): Contact {
    return Object.assign(new Contact().begin(position, id?.[0], id?.[1]), { depth });
  }

  preSolveVelocity(manifolds: readonly Touching[]): void {
    for (const manifold of manifolds) {
      if (!manifold.isActive) continue;
      for (const contact of manifold.collision.contacts) this.#begin(manifold, contact);
    }
  }

  #begin({ inverseMass, collision }: Touching, contact: Contact): void {
    const { bodyA: a, bodyB: b, normal, tangent } = collision;
    const { position, offsetA, offsetB, depth, normalImpulse, tangentImpulse } = contact;
    position.sub(a.position, offsetA);
    position.sub(b.position, offsetB);
    for (let rubs = 0; rubs < 2; rubs++) {
      const way = rubs ? tangent : normal;
      const turnA = offsetA.x * way.y - offsetA.y * way.x;
      const turnB = offsetB.x * way.y - offsetB.y * way.x;
      const weight = inverseMass + a.invInertia * turnA * turnA + b.invInertia * turnB * turnB;
      const share = weight > 0 ? 1 / weight : 0;
      if (rubs) contact.shareTangent = share;
      else contact.shareNormal = share;
    }
    contact.velocityBias = 60 * Math.max(0, depth - this.slop) * this.biasFactor;
    if (normalImpulse === 0 && tangentImpulse === 0) return;
    const impulse = normal
      .scl(normalImpulse, _tempVector1)
      .add(tangent.scl(tangentImpulse, _tempVector2), _tempVector1);
    a.applyImpulse(impulse, offsetA);
    b.applyImpulse(impulse.inv(impulse), offsetB);
  }

  solveVelocity(manifolds: readonly Touching[]): void {
    for (const manifold of manifolds) {
      if (!manifold.isActive) continue;
      for (const contact of manifold.collision.contacts) this.#solve(manifold, contact);
    }
  }

  /** The innermost of all loops: what other places leave to functions is written out here. */
  #solve({ friction, collision }: Touching, contact: Contact): void {
    const { bodyA: a, bodyB: b, normal, tangent, isReuse } = collision;
    const { offsetA, offsetB } = contact;
    let limit = 0;
    for (let rubs = 0; rubs < 2; rubs++) {
      const { x, y } = rubs ? tangent : normal;
      // How fast B comes towards A.
      const speed =
        (b.velocity.x - b.angularVelocity * offsetB.y - a.velocity.x + a.angularVelocity * offsetA.y) * x +
        (b.velocity.y + b.angularVelocity * offsetB.x - a.velocity.y - a.angularVelocity * offsetA.x) * y;
      let impulse: number;
      if (rubs) {
        const old = contact.tangentImpulse;
        contact.tangentImpulse = Util.clamp(old + speed * contact.shareTangent, -limit, limit);
        impulse = contact.tangentImpulse - old;
      } else {
        // Bodies never pull each other.
        const old = contact.normalImpulse;
        impulse = Math.max(-old, (speed + contact.velocityBias) * contact.shareNormal);
        limit = friction * (old + impulse);
        contact.normalImpulse = isReuse && speed < 0 && speed * speed > this.restFactor ? 0 : old + impulse;
      }
      const px = x * impulse;
      const py = y * impulse;
      a.velocity.x += px * a.invMass;
      a.velocity.y += py * a.invMass;
      a.angularVelocity += a.invInertia * (offsetA.x * py - offsetA.y * px);
      b.velocity.x -= px * b.invMass;
      b.velocity.y -= py * b.invMass;
      b.angularVelocity -= b.invInertia * (offsetB.x * py - offsetB.y * px);
    }
  }
}
