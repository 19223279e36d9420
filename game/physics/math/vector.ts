// Part of a physics engine that is meant to be whole, whatever the game calls of it.
// Points and directions. What takes an `out` writes its answer there, which may be the receiver or an argument; without
// one the answer is new. A positive angle turns x towards y.

export class Vector {
  x = 0;
  y = 0;

  constructor(x?: number, y?: number) {
    if (x !== undefined && y !== undefined) this.set(x, y);
  }

  set(x: number, y: number): this {
    this.x = x;
    this.y = y;
    return this;
  }

  add(v: Vector, out = new Vector()): Vector {
    return out.set(this.x + v.x, this.y + v.y);
  }
  sub(v: Vector, out = new Vector()): Vector {
    return out.set(this.x - v.x, this.y - v.y);
  }
  scl(k: number, out = new Vector()): Vector {
    return out.set(this.x * k, this.y * k);
  }
  inv(out = new Vector()): Vector {
    return out.set(-this.x, -this.y);
  }
  /** The perpendicular on the right hand. */
  nor(out = new Vector()): Vector {
    return out.set(this.y, -this.x);
  }

  dot(v: Vector): number {
    return this.x * v.x + this.y * v.y;
  }
  /** The cross product: positive when v points to the left. */
  cro(v: Vector): number {
    return this.x * v.y - v.x * this.y;
  }
  /** A turn crossed with an arm: how fast its end moves. */
  croNum(w: number, out = new Vector()): Vector {
    return out.set(-w * this.y, w * this.x);
  }
  /** The length of its shadow on v. */
  pro(v: Vector): number {
    return this.dot(v) / v.len();
  }

  len(): number {
    return Math.sqrt(this.x * this.x + this.y * this.y);
  }
  len_s(): number {
    return this.x * this.x + this.y * this.y;
  }
  /** Makes it one long. A zero vector has no direction and stays as it is. */
  nol(): Vector {
    const length = Math.sqrt(this.x * this.x + this.y * this.y);
    return length === 0 ? new Vector() : this.set(this.x / length, this.y / length);
  }

  eql(v: Vector): boolean {
    return this.x === v.x && this.y === v.y;
  }
  /** The angle between the two. */
  ang(v: Vector): number {
    // Rounding makes the cosine of equal directions a hair larger than one.
    return Math.acos(Math.min(1, Math.max(-1, this.dot(v) / (this.len() * v.len()))));
  }
  col(): Vector {
    return new Vector(this.x, this.y);
  }

  rot(angle: number, centre: Vector, out = new Vector()): Vector {
    const cos = Math.cos(angle);
    const sin = Math.sin(angle);
    const x = this.x - centre.x;
    const y = this.y - centre.y;
    return out.set(centre.x + x * cos - y * sin, centre.y + x * sin + y * cos);
  }
  /** The point that lies `dist` further along `dir`, which becomes one long. */
  loc(dir: Vector, dist: number, out = new Vector()): Vector {
    dir.nol();
    return out.set(this.x + dir.x * dist, this.y + dir.y * dist);
  }
}

/** For what is needed for a moment only. The whole engine shares them: nothing in them outlives the next call. */
export const _tempVector1 = new Vector();
export const _tempVector2 = new Vector();
export const _tempVector3 = new Vector();
export const _tempVector4 = new Vector();
