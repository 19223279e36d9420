// Part of a physics engine that is meant to be whole, whatever the game calls of it.
// Options and events of a world, for its clients.

import type { Manifold } from '../collision/manifold.ts';

/** Events that a client may hear of a world. */
export interface Events {
  tickStart(): void;
  tickEnd(): void;
  beforeUpdate(): void;
  afterUpdate(): void;
  beforeRender(): void;
  afterRender(): void;
  start(): void;
  pause(): void;
  /** The lists hold until the next step. */
  collisionStart(manifolds: readonly Manifold[]): void;
  collisionActive(manifolds: readonly Manifold[]): void;
  collisionEnd(manifolds: readonly Manifold[]): void;
}

export interface EngineOptions {
  width?: number;
  height?: number;
  /** Bodies fall along it; y points where the client wants it. */
  gravity?: { x: number; y: number };
  gravityScaler?: number;
  /** The share of their speed that bodies lose in a second. */
  airFriction?: number;
  enableSleeping?: boolean;
  enableCollisionDetection?: boolean;
  iteration?: number;
  methods?: Partial<Events>;
  /** Steps a second. */
  fps?: number;
  /** Steps are equally long, however late a frame comes. */
  deltaFixed?: boolean;
  deltaRecordLimit?: number;
  enableCache?: boolean;
  manifoldRemoveThreshold?: number;
  sleepDelayThreshold?: number;
  sleepMotionThreshold?: number;
  wakeMotionThreshold?: number;
}
