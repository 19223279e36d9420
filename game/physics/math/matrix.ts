// Part of a physics engine that is meant to be whole, whatever the game calls of it.

import { Vector } from './vector.ts';

/** Two rows of two. What takes an `out` writes its answer there, as vectors do. */
export class Matrix {
  readonly r1 = new Vector(1, 0);
  readonly r2 = new Vector(0, 1);

  constructor(r1?: Vector, r2?: Vector) {
    if (r1 && r2) this.set(r1, r2);
  }

  set(r1: Vector, r2: Vector): this {
    return this.#put(r1.x, r1.y, r2.x, r2.y);
  }
  #put(a: number, b: number, c: number, d: number): this {
    this.r1.set(a, b);
    this.r2.set(c, d);
    return this;
  }

  add({ r1, r2 }: Matrix, out = new Matrix()): Matrix {
    return out.#put(this.r1.x + r1.x, this.r1.y + r1.y, this.r2.x + r2.x, this.r2.y + r2.y);
  }
  subtract({ r1, r2 }: Matrix, out = new Matrix()): Matrix {
    return out.#put(this.r1.x - r1.x, this.r1.y - r1.y, this.r2.x - r2.x, this.r2.y - r2.y);
  }
  multiply({ r1, r2 }: Matrix, out = new Matrix()): Matrix {
    const { r1: a, r2: b } = this;
    return out.#put(a.x * r1.x + a.y * r2.x, a.x * r1.y + a.y * r2.y, b.x * r1.x + b.y * r2.x, b.x * r1.y + b.y * r2.y);
  }
  multiplyVec(v: Vector, out = new Vector()): Vector {
    return out.set(this.r1.dot(v), this.r2.dot(v));
  }
  multiplyNum(k: number, out = new Matrix()): Matrix {
    return out.#put(this.r1.x * k, this.r1.y * k, this.r2.x * k, this.r2.y * k);
  }

  transpose(): this {
    return this.#put(this.r1.x, this.r2.x, this.r1.y, this.r2.y);
  }
  identity(): this {
    return this.#put(1, 0, 0, 1);
  }
  /** Makes it the turn by an angle. */
  rotate(angle: number): this {
    const [cos, sin] = [Math.cos(angle), Math.sin(angle)];
    return this.#put(cos, -sin, sin, cos);
  }

  determinant(): number {
    return this.r1.cro(this.r2);
  }
  invert(): Matrix | null {
    const size = this.determinant();
    if (size === 0) return null;
    return new Matrix().#put(this.r2.y / size, -this.r1.y / size, -this.r2.x / size, this.r1.x / size);
  }
  clone(): Matrix {
    return new Matrix(this.r1, this.r2);
  }
}

/** Shared by the whole engine, like the scratch vectors. */
export const _tempMatrix1 = new Matrix();
export const _tempMatrix2 = new Matrix();
export const _tempMatrix3 = new Matrix();
export const _tempMatrix4 = new Matrix();
