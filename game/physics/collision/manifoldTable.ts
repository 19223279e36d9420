// Part of a physics engine that is meant to be whole, whatever the game calls of it.

import type { Body } from '../body/body.ts';
import { Util } from '../common/util.ts';
import { type Collision, Manifold } from './manifold.ts';

/** Floors never wake: whoever has left one is forgotten all the same. */
const isAsleep = (body: Body) => body.sleeping && !body.static;

/** Remembers who touches whom, from step to step. */
export class ManifoldTable {
  /** Whether tests begin with what the last step has found. */
  enableCache = false;
  /** Pairs that have been apart for so many milliseconds are forgotten. */
  manifoldRemoveThreshold = 1000;
  readonly table: Record<string, Manifold> = {};
  /** In the order in which they first touched. */
  readonly list: Manifold[] = [];
  /** Of this step. */
  readonly collisionStart: Manifold[] = [];
  readonly collisionActive: Manifold[] = [];
  readonly collisionEnd: Manifold[] = [];
  /** The same as the table, found without writing a name. */
  readonly #byPart = new Map<Body, Map<Body, Manifold>>();

  constructor(options: object) {
    Util.merge(this, options);
  }

  find(a: Body, b: Body): Manifold | undefined {
    return a.id < b.id ? this.#byPart.get(a)?.get(b) : this.#byPart.get(b)?.get(a);
  }

  update(collisions: readonly Collision[], time: number): void {
    let started = 0;
    let going = 0;
    let ended = 0;
    for (const manifold of this.list) manifold.confirmedActive = false;
    for (const collision of collisions) {
      if (!collision.collide) {
        collision.release();
        continue;
      }
      const { bodyA, bodyB, partA, partB } = collision;
      const known = this.find(partA, partB);
      const manifold = known ?? this.#add(new Manifold(collision, time));
      if (known?.isActive) this.collisionActive[going++] = manifold;
      else this.collisionStart[started++] = manifold;
      known?.update(collision, time);
      manifold.confirmedActive = true;
      bodyA.onCollide(bodyB, collision);
      bodyB.onCollide(bodyA, collision);
    }
    for (const manifold of this.list) {
      if (!manifold.isActive || manifold.confirmedActive) continue;
      manifold.toggleActive(false, time);
      this.collisionEnd[ended++] = manifold;
    }
    this.collisionStart.length = started;
    this.collisionActive.length = going;
    this.collisionEnd.length = ended;
  }

  #add(manifold: Manifold): Manifold {
    const { partA, partB } = manifold;
    const [first, second] = partA.id <= partB.id ? [partA, partB] : [partB, partA];
    const others = this.#byPart.get(first) ?? new Map<Body, Manifold>();
    this.#byPart.set(first, others.set(second, manifold));
    this.table[manifold.id] = manifold;
    this.list.push(manifold);
    return manifold;
  }

  /** Forgets whom nothing has held together for long. Who sleeps may have lain there for hours. */
  filter(time: number): void {
    let kept = 0;
    for (const manifold of this.list) {
      const { bodyA, bodyB } = manifold;
      if (isAsleep(bodyA) || isAsleep(bodyB)) manifold.timeUpdated = time;
      if (time - manifold.timeUpdated > this.manifoldRemoveThreshold) this.#drop(manifold);
      else this.list[kept++] = manifold;
    }
    this.list.length = kept;
  }
  #drop({ id, bodyA, bodyB, partA, partB, collision }: Manifold): void {
    delete bodyA.contactBodies[bodyB.stringId];
    delete bodyB.contactBodies[bodyA.stringId];
    delete this.table[id];
    for (const part of [partA, partB]) {
      const others = this.#byPart.get(part);
      others?.delete(part === partA ? partB : partA);
      if (others?.size === 0) this.#byPart.delete(part);
    }
    collision.release();
  }

  clear(): void {
    for (const manifold of this.list) this.#drop(manifold);
    for (const list of [this.list, this.collisionStart, this.collisionActive, this.collisionEnd]) list.length = 0;
  }
}
