// Part of a physics engine that is meant to be whole, whatever the game calls of it.

import type { Body } from '../body/body.ts';
import { Joint } from '../joint/joint2.ts';
import { _tempMatrix1 } from '../math/matrix.ts';
import { _tempVector1, _tempVector2 } from '../math/vector.ts';

/** Keeps the ends of joints together. */
export class JointConstraint {
  /** The share of a gap that closes in a step. */
  biasFactor = 0.2;

  /**
   * Marks both bodies as jointed through the constructor of `Joint`, and `Sleeping.sleep` leaves
   * jointed bodies awake.
   */
  static create(bodyA: Body, bodyB: Body, stiffness: number): Joint {
    return new Joint(bodyA, bodyB, stiffness);
  }

  /**
   * Runs once a step before `solveVelocity`, which reads the arms, matrix and bias set here. It
   * ends by giving the impulse of earlier steps again, so the rounds start near the answer.
   */
  preSolveVelocity(joints: readonly Joint[], dt: number): void {
    for (const joint of joints) {
      const { bodyA, bodyB, rA, rB, offsetA, offsetB, stiffness, jointMatrix, velocityBias, jointImpulse } = joint;
      _tempMatrix1.rotate(bodyA.rotation).multiplyVec(offsetA, rA);
      _tempMatrix1.rotate(bodyB.rotation).multiplyVec(offsetB, rB);
      const [turnA, turnB] = [bodyA.invInertia, bodyB.invInertia];
      // Whatever stiffness lacks to 1 is added to the diagonal and softens the joint. Inverse
      // masses of 0.5 each give 1 at stiffness 1, but 1.5 at stiffness 0.5, so the same gap gets a
      // weaker push.
      const along = bodyA.invMass + bodyB.invMass + 1 - stiffness;
      const xx = along + turnA * rA.y * rA.y + turnB * rB.y * rB.y;
      const xy = -turnA * rA.x * rA.y - turnB * rB.x * rB.y;
      const yy = along + turnA * rA.x * rA.x + turnB * rB.x * rB.x;
      const size = xx * yy - xy * xy;
      // Two bodies that nothing can move need nobody to hold them.
      const share = size > 0 ? 1 / size : 0;
      jointMatrix.r1.set(yy * share, -xy * share);
      jointMatrix.r2.set(-xy * share, xx * share);
      // Turns a gap into a speed: with a `dt` of 1/60, `pull` is -12, so a gap of 3 asks for -36 a
      // second, which closes 0.6 in the step.
      const pull = -this.biasFactor / dt;
      const { globalPositionA: a, globalPositionB: b } = joint;
      velocityBias.set((b.x + rB.x - a.x - rA.x) * pull, (b.y + rB.y - a.y - rA.y) * pull);
      if (share > 0) push(joint, jointImpulse.x, jointImpulse.y);
    }
  }

  solveVelocity(joints: readonly Joint[]): void {
    for (const joint of joints) {
      const { bodyA, bodyB, rA, rB, stiffness, jointMatrix, velocityBias, jointImpulse } = joint;
      const speedB = rB.croNum(bodyB.angularVelocity, _tempVector1).add(bodyB.velocity, _tempVector1);
      const speedA = rA.croNum(bodyA.angularVelocity, _tempVector2).add(bodyA.velocity, _tempVector2);
      const speed = speedB.sub(speedA, _tempVector1);
      const given = jointImpulse.scl(1 - stiffness, _tempVector2);
      const impulse = jointMatrix.multiplyVec(velocityBias.sub(speed, speed).sub(given, speed), _tempVector2);
      // One NaN added to `jointImpulse` would stay there and come back with each later step.
      if (!Number.isFinite(impulse.x + impulse.y)) continue;
      jointImpulse.add(impulse, jointImpulse);
      push(joint, impulse.x, impulse.y);
    }
  }
}

/**
 * Takes plain numbers because the scratch vector is overwritten between the two opposite pushes.
 */
function push({ bodyA, bodyB, rA, rB }: Joint, x: number, y: number): void {
  bodyA.applyImpulse(_tempVector1.set(-x, -y), rA);
  bodyB.applyImpulse(_tempVector1.set(x, y), rB);
}
