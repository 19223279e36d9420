// A small world of bodies that fall, roll, pile up and hang together. It knows nothing of the game.
// It is an engine of its own, meant to be whole: what the game doesn't call stays.

import { Body } from './body/body.ts';
import { Util } from './common/util.ts';
import { BodiesFactory } from './core/bodiesFactory.ts';
import { Engine } from './core/engine.ts';
import type { EngineOptions, Events } from './core/interface.ts';
import { JointFactory } from './core/jointFactory.ts';
import { Joint } from './joint/joint2.ts';
import { Matrix } from './math/matrix.ts';
import { Vector } from './math/vector.ts';

/**
 * A world of a given size; outside of it nothing collides. Bodies and joints take part from `append` to `remove`, time
 * runs from `start` to `pause`, as far as `advance` is told.
 */
export class TorqueWorld {
  static readonly body = BodiesFactory;
  static readonly joint = JointFactory;
  static readonly vector = (x: number, y: number): Vector => new Vector(x, y);
  static readonly matrix = (r1: Vector, r2: Vector): Matrix => new Matrix(r1, r2);

  readonly engine: Engine;

  constructor(width: number, height: number, options: EngineOptions) {
    this.engine = new Engine(width, height, options);
  }

  append(...items: unknown[]): void {
    const { engine } = this;
    for (const item of items) {
      if (item instanceof Body && !engine.bodies.includes(item)) {
        item.beforeAppend(engine);
        engine.bodies.push(item);
        item.afterAppend();
      } else if (item instanceof Joint && !engine.joints.includes(item)) {
        engine.joints.push(item);
        engine.sleeping.wake(item.bodyA);
        engine.sleeping.wake(item.bodyB);
        for (const { joint, anchorBody } of item.anchors) this.append(joint, anchorBody);
      }
    }
  }

  /** A part takes its composite along. */
  remove(item: unknown): void {
    const { bodies, joints } = this.engine;
    if (item instanceof Body) {
      const body = item.parent ?? item;
      if (!bodies.includes(body)) return;
      body.beforeRemove();
      Util.remove(bodies, body);
      body.afterRemove();
      // Joints go with the body that they hang on to.
      for (const joint of joints.filter(({ bodyA, bodyB }) => bodyA === body || bodyB === body)) this.remove(joint);
    } else if (item instanceof Joint && joints.includes(item)) {
      Util.remove(joints, item);
      for (const anchor of item.anchors) {
        if (joints.some(({ anchors }) => anchors.includes(anchor))) continue;
        this.remove(anchor.joint);
        this.remove(anchor.anchorBody);
      }
    }
  }

  /** Removes everything. The world can be filled again. */
  destroy(): void {
    const { bodies, joints, manifoldTable } = this.engine;
    for (const item of [...bodies, ...joints]) this.remove(item);
    manifoldTable.clear();
  }

  setEngineOption(options: EngineOptions): void {
    this.engine.setOption(options);
    Util.merge(this.engine.timeStepper, options);
  }

  /** There is one handler for each event. */
  on<Name extends keyof Events>(name: Name, handler: Events[Name]): void {
    this.engine.methods[name] = handler;
  }

  /** Runs on, or only for so many frames. */
  start(frameLimit?: number): void {
    this.engine.timeStepper.start(frameLimit);
  }
  pause(): void {
    this.engine.timeStepper.pause();
  }
  /** So much time has passed where the world is shown. */
  advance(seconds: number): void {
    this.engine.frames.advance(seconds);
  }

  getFPS(): number {
    return this.engine.timeStepper.fps;
  }
  /** The bodies themselves, from left to right. */
  getBodies(): readonly Body[] {
    return this.engine.bodies;
  }
}

export { TorqueWorld as Torque };
