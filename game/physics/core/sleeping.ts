// Part of a physics engine that is meant to be whole, whatever the game calls of it.

import type { Body } from '../body/body.ts';
import type { Manifold } from '../collision/manifold.ts';
import { Util } from '../common/util.ts';

/** Lets go of bodies that rest, until something moves them. */
export class Sleeping {
  /** So many quiet steps put a body to sleep. */
  sleepDelayThreshold = 60;
  /** A body that moves less is quiet. */
  sleepMotionThreshold = 6e-4;
  /** A body that moves more wakes others. */
  wakeMotionThreshold = 0.005;

  constructor(options: object) {
    Util.merge(this, options);
  }

  update(bodies: readonly Body[]): void {
    for (const body of bodies) {
      if (body.force.x !== 0 || body.force.y !== 0) this.wake(body);
      else if (body.sleeping) continue;
      else if (body.motion >= this.sleepMotionThreshold) body.sleepCounter = Math.max(0, body.sleepCounter - 1);
      else if (++body.sleepCounter >= this.sleepDelayThreshold) this.sleep(body);
    }
  }

  afterCollision(manifolds: readonly Manifold[]): void {
    for (const { bodyA, bodyB } of manifolds) {
      if (this.#wakes(bodyB, bodyA)) this.wake(bodyA);
      else if (this.#wakes(bodyA, bodyB)) this.wake(bodyB);
    }
  }
  #wakes(mover: Body, other: Body): boolean {
    return mover.kinetic || (other.sleeping && mover.motion > this.wakeMotionThreshold);
  }

  sleep(body: Body): void {
    if (body.kinetic || body.jointed) return;
    body.sleeping = true;
    body.sleepCounter = this.sleepDelayThreshold;
    body.velocity.set(0, 0);
    body.angularVelocity = 0;
    body.motion = 0;
    body.sleepStart();
    for (const part of body.parts) if (part !== body) this.sleep(part);
  }

  wake(body: Body): void {
    if (body.static) return;
    body.sleeping = false;
    body.sleepCounter = 0;
    body.sleepEnd();
    for (const part of body.parts) if (part !== body) this.wake(part);
  }
}
