// Part of a physics engine that is meant to be whole, whatever the game calls of it.

import { Body } from '../body/body.ts';
import { JointConstraint } from '../constraint/joint.ts';
import { Anchor } from '../joint/anchor.ts';
import type { Joint } from '../joint/joint2.ts';
import type { Vector } from '../math/vector.ts';

/** Makes joints between bodies and anchors. */
export const JointFactory = {
  create(a: Body | Anchor, b: Body | Anchor, stiffness = 1): Joint | undefined {
    const hold = (one: Body, other: Body, anchors: readonly Anchor[], strength = stiffness) =>
      Object.assign(JointConstraint.create(one, other, strength), { anchors });

    if (a instanceof Anchor && b instanceof Anchor) {
      if (!b.body || !a.position.eql(b.position)) return hold(a.anchorBody, b.anchorBody, [a, b]);
      // One anchor is enough for both.
      b.body.setMask(a.anchorBody.mask);
      b.setDiscard(true);
      const joint = hold(a.anchorBody, b.body, [a], 1);
      joint.setNeedRender(false);
      return joint;
    }
    if (a instanceof Anchor && b instanceof Body) {
      const joint = hold(a.anchorBody, b, [a]);
      if (!b.isContains(a.position.x, a.position.y)) return joint;
      if (b.mask === 0) b.setMask(a.anchorBody.mask);
      else a.anchorBody.setMask(b.mask);
      joint.setNeedRender(false);
      return joint;
    }
    if (a instanceof Body && b instanceof Anchor) return hold(a, b.anchorBody, [b]);
    return a instanceof Body && b instanceof Body ? hold(a, b, []) : undefined;
  },

  /** Pinned to the world, or to a body; then the point is seen from the body's middle. */
  anchor(point: Vector, body?: Body): Anchor {
    if (body) point.add(body.position, point);
    return new Anchor(point, body);
  },
};
