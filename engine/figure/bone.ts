// A bone of a figure at a moment: how it is moved against its parent, and where that brings it.

import type { BoneFile } from './format.ts';

const RADIANS = Math.PI / 180;

/** The same angle between -180 and 180 degrees. */
export const shortest = (degrees: number) => degrees - Math.round(degrees / 360) * 360;
export const angleOf = (x: number, y: number) => Math.atan2(y, x) / RADIANS;

/** Up to 3.8 the way is called "transform", later "inherit". */
const inheritanceOf = ({ inherit, transform }: { readonly inherit?: string; readonly transform?: string }) =>
  inherit ?? transform ?? 'normal';

export class Bone {
  readonly file: BoneFile;
  readonly parent: Bone | undefined;
  readonly length: number;
  /** A figure may be there in several poses, each with bones of its own: "sit:head". */
  readonly isHead: boolean;
  x = 0;
  y = 0;
  rotation = 0;
  scaleX = 1;
  scaleY = 1;
  shearX = 0;
  shearY = 0;
  inherits = 'normal';
  /** In the figure's space: where its x axis (a, b) and its y axis (c, d) lead, and where it is. */
  a = 1;
  b = 0;
  c = 0;
  d = 1;
  worldX = 0;
  worldY = 0;

  constructor(file: BoneFile, parent: Bone | undefined) {
    this.file = file;
    this.parent = parent;
    this.length = file.length ?? 0;
    this.isHead = /(^|:)head$/.test(file.name);
  }

  /** Moves it back to where it was drawn. */
  rest(): void {
    const { x = 0, y = 0, rotation = 0, scaleX = 1, scaleY = 1, shearX = 0, shearY = 0 } = this.file;
    this.x = x;
    this.y = y;
    this.rotation = rotation;
    this.scaleX = scaleX;
    this.scaleY = scaleY;
    this.shearX = shearX;
    this.shearY = shearY;
    this.inherits = inheritanceOf(this.file);
  }

  /** Squeezed to nothing: what hangs on it can't be seen. */
  get isFlat(): boolean {
    return this.a * this.d === this.b * this.c;
  }

  /** Finds its place in the figure's space. The parent's must be known. */
  place(): void {
    const { parent, scaleX, scaleY } = this;
    const [turnX, turnY] = [(this.rotation + this.shearX) * RADIANS, (this.rotation + this.shearY) * RADIANS];
    const [a, b] = [Math.cos(turnX) * scaleX, Math.sin(turnX) * scaleX];
    const [c, d] = [-Math.sin(turnY) * scaleY, Math.cos(turnY) * scaleY];
    this.worldX = parent ? parent.a * this.x + parent.c * this.y + parent.worldX : this.x;
    this.worldY = parent ? parent.b * this.x + parent.d * this.y + parent.worldY : this.y;
    if (parent && this.inherits === 'normal') this.#lead(parent.a, parent.b, parent.c, parent.d, a, b, c, d);
    else if (this.inherits.startsWith('noScale')) this.#placeUnscaled();
    else {
      const [e, f, g, h] = this.frame();
      this.#lead(e, f, g, h, a, b, c, d);
    }
  }

  /** Its own axes (a, b) and (c, d) within the axes (e, f) and (g, h). */
  #lead(e: number, f: number, g: number, h: number, a: number, b: number, c: number, d: number): void {
    this.a = e * a + g * b;
    this.b = f * a + h * b;
    this.c = e * c + g * d;
    this.d = f * c + h * d;
  }

  /** The axes that it turns in: its parent's, as far as it inherits them. */
  frame(): readonly [number, number, number, number] {
    const { parent } = this;
    if (!parent || this.inherits === 'onlyTranslation') return [1, 0, 0, 1];
    const { a, b, c, d } = parent;
    if (this.inherits !== 'noRotationOrReflection') return [a, b, c, d];
    // The parent's lengths without its turn: its x axis, a y axis upright on that one, and the turn taken back.
    const long = Math.hypot(a, b);
    if (long === 0) return [0, 0, 0, Math.hypot(c, d)];
    const [cos, sin] = [a / long, b / long];
    const high = Math.abs(a * d - b * c) / long;
    return [
      cos * cos * long + sin * sin * high,
      cos * sin * (long - high),
      cos * sin * (long - high),
      sin * sin * long + cos * cos * high,
    ];
  }

  /** Turned with its parent, but with its own size. */
  #placeUnscaled(): void {
    const [e, f, g, h] = this.frame();
    const [cos, sin] = [Math.cos(this.rotation * RADIANS), Math.sin(this.rotation * RADIANS)];
    const [x, y] = [e * cos + g * sin, f * cos + h * sin];
    const long = Math.hypot(x, y) || 1;
    const [right, up] = [x / long, y / long];
    const side = this.inherits === 'noScale' && e * h - f * g < 0 ? -1 : 1;
    const [turnX, turnY] = [this.shearX * RADIANS, this.shearY * RADIANS];
    this.#lead(
      right,
      up,
      -up * side,
      right * side,
      Math.cos(turnX) * this.scaleX,
      Math.sin(turnX) * this.scaleX,
      -Math.sin(turnY) * this.scaleY,
      Math.cos(turnY) * this.scaleY,
    );
  }

  /** Goes to the other side of the figure's middle, until it is placed again. */
  mirror(): void {
    this.a = -this.a;
    this.c = -this.c;
    this.worldX = -this.worldX;
  }

  /** Keeps the place that a rule has given it in the figure's space, whatever moves its parent later. */
  settle(): void {
    const { parent } = this;
    const { a: e, b: f, c: g, d: h, worldX, worldY } = parent ?? { a: 1, b: 0, c: 0, d: 1, worldX: 0, worldY: 0 };
    const size = e * h - f * g;
    if (size === 0) return;
    const within = (x: number, y: number) => [(h * x - g * y) / size, (e * y - f * x) / size] as const;
    const [a, b] = within(this.a, this.b);
    const [c, d] = within(this.c, this.d);
    [this.x, this.y] = within(this.worldX - worldX, this.worldY - worldY);
    this.inherits = 'normal';
    this.rotation = angleOf(a, b);
    this.scaleX = Math.hypot(a, b);
    this.scaleY = Math.hypot(c, d);
    this.shearX = 0;
    this.shearY = shortest(angleOf(c, d) - 90 - this.rotation);
  }
}
