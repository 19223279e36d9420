// Part of a physics engine that is meant to be whole, whatever the game calls of it.

import type { Body } from '../body/body.ts';
import { Util } from '../common/util.ts';
import { Matrix } from '../math/matrix.ts';
import { Vector } from '../math/vector.ts';

/** A joint's hold on something that is no body of the client's. */
export interface Hold {
  readonly anchorBody: Body;
  readonly joint: Joint | undefined;
}

/** Holds two bodies together at a point: the middle of A, as it was when the joint was made. */
export class Joint {
  readonly id = Util.id();
  /** 1 holds fast, less gives way. */
  readonly stiffness: number;
  /** How fast the ends shall come together again. */
  readonly velocityBias = new Vector();
  /** The impulse that has held them, from the first step on. */
  readonly jointImpulse = new Vector();
  /** How the ends answer to a push. */
  readonly jointMatrix = new Matrix();
  /** From the middle of each body to the point. */
  readonly rA = new Vector();
  readonly rB = new Vector();
  anchors: readonly Hold[] = [];
  render: (joint: Joint, dt: number) => void = () => {};
  readonly bodyB: Body;
  readonly bodyA: Body;
  readonly globalPositionA: Vector;
  readonly globalPositionB: Vector;
  /** The point as each body sees it while it is not turned. */
  readonly offsetA = new Vector();
  readonly offsetB: Vector;
  needRender = true;
  data: unknown;

  constructor(bodyA: Body, bodyB: Body, stiffness: number) {
    this.stiffness = stiffness;
    this.bodyB = bodyB;
    this.bodyA = bodyA;
    this.globalPositionA = bodyA.position;
    this.globalPositionB = bodyB.position;
    this.offsetB = bodyA.position.sub(bodyB.position).rot(-bodyB.rotation, new Vector());
    bodyA.jointed = true;
    bodyB.jointed = true;
  }

  setNeedRender(needRender: boolean): void {
    this.needRender = needRender;
  }
  setData(data: unknown): void {
    if (data !== undefined && data !== null) this.data = data;
  }
  setRender(render: unknown): void {
    if (typeof render === 'function') this.render = render as Joint['render'];
  }
}
