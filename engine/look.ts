// How a node lies and looks. Accessors made in a loop would share their code, and each read would take several times as
// long: so each has its own.

export interface Look {
  x: number;
  y: number;
  scaleX: number;
  scaleY: number;
  /** Degrees, positive counter-clockwise. */
  angle: number;
  /** 0 to 255; children fade with it. */
  opacity: number;
  anchorX: number;
  anchorY: number;
  width: number;
  height: number;
  /** The tint of its pictures, '#rrggbb'. */
  color: string;
}

export abstract class Looking implements Look {
  #x = 0;
  #y = 0;
  #scaleX = 1;
  #scaleY = 1;
  #angle = 0;
  #opacity = 255;
  #anchorX = 0.5;
  #anchorY = 0.5;
  #width = 0;
  #height = 0;
  #color = '#ffffff';

  /** Says that it must be drawn anew. */
  abstract changed(): void;
  /** Says that it is elsewhere. What it shows stays the same. */
  abstract moved(): void;

  get x(): number {
    return this.#x;
  }
  set x(x: number) {
    if (x === this.#x) return;
    this.#x = x;
    this.moved();
  }

  get y(): number {
    return this.#y;
  }
  set y(y: number) {
    if (y === this.#y) return;
    this.#y = y;
    this.moved();
  }

  get scaleX(): number {
    return this.#scaleX;
  }
  set scaleX(scale: number) {
    if (scale === this.#scaleX) return;
    this.#scaleX = scale;
    this.moved();
  }

  get scaleY(): number {
    return this.#scaleY;
  }
  set scaleY(scale: number) {
    if (scale === this.#scaleY) return;
    this.#scaleY = scale;
    this.moved();
  }

  get angle(): number {
    return this.#angle;
  }
  set angle(angle: number) {
    if (angle === this.#angle) return;
    this.#angle = angle;
    this.moved();
  }

  get opacity(): number {
    return this.#opacity;
  }
  set opacity(opacity: number) {
    if (opacity === this.#opacity) return;
    this.#opacity = opacity;
    this.moved();
  }

  get anchorX(): number {
    return this.#anchorX;
  }
  set anchorX(anchor: number) {
    if (anchor === this.#anchorX) return;
    this.#anchorX = anchor;
    this.changed();
  }

  get anchorY(): number {
    return this.#anchorY;
  }
  set anchorY(anchor: number) {
    if (anchor === this.#anchorY) return;
    this.#anchorY = anchor;
    this.changed();
  }

  get width(): number {
    return this.#width;
  }
  set width(width: number) {
    if (width === this.#width) return;
    this.#width = width;
    this.changed();
  }

  get height(): number {
    return this.#height;
  }
  set height(height: number) {
    if (height === this.#height) return;
    this.#height = height;
    this.changed();
  }

  get color(): string {
    return this.#color;
  }
  set color(color: string) {
    if (color === this.#color) return;
    this.#color = color;
    this.changed();
  }
}
