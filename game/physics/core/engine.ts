// Part of a physics engine that is meant to be whole, whatever the game calls of it.

import type { Body } from '../body/body.ts';
import { Detector } from '../collision/detector.ts';
import { ManifoldTable } from '../collision/manifoldTable.ts';
import { Util } from '../common/util.ts';
import { ContactConstraint } from '../constraint/contact.ts';
import { JointConstraint } from '../constraint/joint.ts';
import type { Joint } from '../joint/joint2.ts';
import { _tempVector1, Vector } from '../math/vector.ts';
import { FrameClock } from './frameClock.ts';
import type { EngineOptions, Events } from './interface.ts';
import { Sleeping } from './sleeping.ts';
import { TimeStepper } from './timeStepper.ts';

/** Bodies push each other on through a heap: all contacts and joints are solved so many times a step. */
const ROUNDS = 20;

/**
 * Stands in for each event nobody listens to, so the engine can call every handler without asking
 * whether it is there.
 */
const silent = (): void => {};

/** Everything in a world, and what happens to it in a step. */
export class Engine {
  gravityScaler = 50;
  width: number;
  height: number;
  /**
   * Scaled by `gravityScaler` and mass in `update`: a body of mass 2 is pulled with 2 * 50 * 9 =
   * 900 along y.
   */
  readonly gravity = new Vector(0, 9);
  airFriction = 0;
  enableSleeping = true;
  enableCollisionDetection = true;
  iteration = 10;
  readonly methods: Events = {
    tickStart: silent,
    tickEnd: silent,
    beforeUpdate: silent,
    afterUpdate: silent,
    beforeRender: silent,
    afterRender: silent,
    start: silent,
    pause: silent,
    collisionStart: silent,
    collisionActive: silent,
    collisionEnd: silent,
  };
  readonly bodies: Body[] = [];
  readonly joints: Joint[] = [];
  /**
   * Time passes here only when the owner calls `advance`. While the stepper runs, `advance(0.05)`
   * brings three frames of a sixtieth of a second, and each of them asks for the next.
   */
  readonly frames = new FrameClock();
  readonly timeStepper: TimeStepper;
  readonly detector: Detector;
  readonly manifoldTable: ManifoldTable;
  readonly contactConstraint = new ContactConstraint();
  readonly jointConstraint = new JointConstraint();
  readonly sleeping: Sleeping;

  /**
   * A size in `options` wins over the arguments: with 800 and `{ width: 400 }` the world is 400
   * wide. The engine's own settings come first, since the stepper and the detector are handed the
   * engine itself. The helpers then get the same options.
   */
  constructor(width = 0, height = 0, options: EngineOptions = {}) {
    this.width = width;
    this.height = height;
    this.setOption(options);
    this.timeStepper = new TimeStepper(this, options, this.frames);
    this.detector = new Detector(this, options);
    this.manifoldTable = new ManifoldTable(options);
    this.sleeping = new Sleeping(options);
  }

  /**
   * Sets the engine's own fields only. Step length and sleep thresholds are merged by
   * `TimeStepper` and `Sleeping` when they are made, so a later call here does not reach them.
   */
  setOption(options: EngineOptions): void {
    Util.merge(this, options);
  }

  update(dt: number, time: number): void {
    const { bodies, joints, manifoldTable, contactConstraint, jointConstraint, sleeping } = this;
    // Must come before gravity is applied. A force on a body wakes it, so at this point only
    // forces from outside the step may be there; `clearForce` at the end of the last step took the
    // others away.
    if (this.enableSleeping) sleeping.update(bodies);
    for (const body of bodies) {
      if (body.ignoreGravity) continue;
      body.applyForce(this.gravity.scl(body.mass * this.gravityScaler, _tempVector1));
      body.integrateForces(dt);
    }
    // The table is updated with an empty list too, so turning detection off does not skip its
    // turn.
    manifoldTable.update(this.enableCollisionDetection ? this.detector.detect(bodies) : [], time);
    manifoldTable.filter(time);
    // Sleepers hit by something fast or kinetic wake before the solvers run, not a step later.
    if (this.enableSleeping) sleeping.afterCollision(manifoldTable.list);

    // Both preparations run once, before the first round. In each round the joints come after the
    // contacts, so where the two disagree the joints have the last word.
    contactConstraint.preSolveVelocity(manifoldTable.list);
    jointConstraint.preSolveVelocity(joints, dt);
    for (let round = 0; round < ROUNDS; round++) {
      contactConstraint.solveVelocity(manifoldTable.list);
      jointConstraint.solveVelocity(joints);
    }
    // Positions move only now, with velocities that all rounds have corrected.
    for (const body of bodies) {
      body.integrateVelocities(dt);
      body.clearForce();
    }
    // The step is over: whoever hears of a collision may remove the bodies.
    if (manifoldTable.collisionStart.length > 0) this.collisionStart();
    if (manifoldTable.collisionActive.length > 0) this.collisionActive();
    if (manifoldTable.collisionEnd.length > 0) this.collisionEnd();
  }

  /** Shows where everything has come. What rests stays where it was shown last. */
  render(dt: number): void {
    // A body's `parts` may hold the body itself, which would otherwise be drawn twice.
    for (const body of this.bodies) {
      if (body.sleeping || body.static) continue;
      body.render(body, dt);
      for (const part of body.parts) if (part !== body) part.render(part, dt);
    }
    for (const joint of this.joints) if (joint.needRender) joint.render(joint, dt);
  }

  // ---- told by the time stepper --------------------------------------------------------------------

  tickStart(): void {
    this.methods.tickStart();
  }
  tickEnd(): void {
    this.methods.tickEnd();
  }
  beforeUpdate(): void {
    this.methods.beforeUpdate();
  }
  afterUpdate(): void {
    this.methods.afterUpdate();
  }
  beforeRender(): void {
    this.methods.beforeRender();
  }
  afterRender(): void {
    this.methods.afterRender();
  }
  start(): void {
    this.methods.start();
  }
  pause(): void {
    this.methods.pause();
  }
  /**
   * Hands over the table's own list, not a copy.
   */
  collisionStart(): void {
    this.methods.collisionStart(this.manifoldTable.collisionStart);
  }
  collisionActive(): void {
    this.methods.collisionActive(this.manifoldTable.collisionActive);
  }
  collisionEnd(): void {
    this.methods.collisionEnd(this.manifoldTable.collisionEnd);
  }
}
