// Part of a physics engine that is meant to be whole, whatever the game calls of it.

import { Util } from '../common/util.ts';
import type { FrameClock } from './frameClock.ts';
import type { EngineOptions } from './interface.ts';

/** The steps of a frame. */
interface Stepped {
  tickStart(): void;
  beforeUpdate(): void;
  update(dt: number, time: number): void;
  afterUpdate(): void;
  beforeRender(): void;
  render(dt: number): void;
  afterRender(): void;
  tickEnd(): void;
  start(): void;
  pause(): void;
}

/** Drives the steps of a world, one with each frame. */
export class TimeStepper {
  readonly engine: Stepped;
  /** Whether it runs. */
  status = false;
  /** As it was asked for, and as it was measured after a second. */
  fps = 60;
  deltaFixed = true;
  deltaRecordLimit = 60;
  /** The length of a step in seconds. */
  dt: number;
  readonly dtMin: number;
  readonly dtMax: number;
  frameCounter = 0;
  frameStamp = 0;
  prevTime = 0;
  frameTotal = 0;
  /** It stops after so many frames; -1 is never. */
  frameNumLimit = -1;
  readonly deltaRecorder: number[] = [];
  raf = 0;
  readonly #frames: FrameClock;
  #isTicking = false;

  constructor(engine: Stepped, options: EngineOptions, frames: FrameClock) {
    this.engine = engine;
    this.#frames = frames;
    Util.merge(this, options);
    this.dt = 1 / this.fps;
    this.dtMin = this.dt;
    this.dtMax = 2 * this.dt;
  }

  start(frameLimit = 0): void {
    if (this.status) return;
    if (frameLimit > 0) this.frameNumLimit = frameLimit;
    this.status = true;
    this.frameStamp = 0;
    this.engine.start();
    // Pausing and starting it inside of a frame brings the next one when that is over.
    if (this.status && !this.#isTicking) this.tick();
  }

  pause(): void {
    if (!this.status) return;
    this.status = false;
    this.frameTotal = 0;
    this.#frames.cancel(this.raf);
    this.engine.pause(); // whoever hears of it may start it again
  }

  tick(timestamp = 0): void {
    const { engine } = this;
    this.#isTicking = true;
    if (!this.deltaFixed) this.#measureStep(timestamp);
    this.#countFrames(timestamp);
    try {
      engine.tickStart();
      engine.beforeUpdate();
      engine.update(this.dt, timestamp);
      engine.afterUpdate();
      engine.beforeRender();
      engine.render(this.dt);
      engine.afterRender();
      engine.tickEnd();
    } finally {
      // A handler that fails does not stop the world.
      this.#isTicking = false;
      this.#goOn();
    }
  }

  #goOn(): void {
    if (!this.status) return;
    this.frameTotal++;
    if (this.frameNumLimit > 0 && this.frameTotal >= this.frameNumLimit) this.pause();
    else this.raf = this.#frames.request(time => this.tick(time));
  }

  /** As long as the shortest of the last frames: one that comes late makes no leap. */
  #measureStep(timestamp: number): void {
    const delta = (timestamp - this.prevTime) / 1000 || this.dt;
    this.prevTime = timestamp;
    this.deltaRecorder.push(delta);
    if (this.deltaRecorder.length > this.deltaRecordLimit) this.deltaRecorder.shift();
    this.dt = Util.clamp(Math.min(...this.deltaRecorder), this.dtMin, this.dtMax);
  }

  #countFrames(timestamp: number): void {
    if (this.frameStamp === 0) {
      // The first frame has no time, and the second one any.
      this.frameStamp = timestamp;
      this.frameCounter = 0;
      return;
    }
    this.frameCounter++;
    const passed = timestamp - this.frameStamp;
    if (passed < 1000) return;
    this.fps = this.frameCounter / (passed / 1000);
    this.frameStamp = timestamp;
    this.frameCounter = 0;
  }
}
