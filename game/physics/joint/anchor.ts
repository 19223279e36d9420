// Part of a physics engine that is meant to be whole, whatever the game calls of it.

import { random } from '../../../engine/random.ts';
import type { Body } from '../body/body.ts';
import { JointConstraint } from '../constraint/joint.ts';
import { BodiesFactory } from '../core/bodiesFactory.ts';
import type { Vector } from '../math/vector.ts';
import type { Hold, Joint } from './joint2.ts';

/** An end for joints: pinned to the world, or to a point of a body. */
export class Anchor implements Hold {
  readonly anchorRadius = 3;
  readonly anchorMass = 5;
  readonly body: Body | undefined;
  readonly joint: Joint | undefined;
  discard = false;
  readonly anchorBody: Body;
  readonly position: Vector;

  constructor({ x, y }: Vector, body?: Body) {
    this.body = body;
    const options = { mass: this.anchorMass, static: !body, mask: Math.round(random() * 1000) / 1000 };
    this.anchorBody = BodiesFactory.Circle(x, y, this.anchorRadius, options);
    this.position = this.anchorBody.position;
    if (!body) return;
    this.joint = JointConstraint.create(this.anchorBody, body, 1);
    this.joint.setNeedRender(false);
    body.setMask(this.anchorBody.mask);
  }

  setDiscard(discard: boolean): void {
    this.discard = discard;
  }
  setRender(render: Body['render']): void {
    this.anchorBody.setRender(render);
  }
}
