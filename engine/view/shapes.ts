// Lays pictures over boxes, patch by patch. y grows downwards here.

import type { Box } from '../geometry.ts';
import type { StencilShape } from '../mask.ts';
import { frameHeight, frameWidth, type Mesh, type SpriteFrame } from '../picture.ts';
import type { Fill } from '../sprite.ts';
import type { MotionStreak } from '../streak.ts';
import type { Piece } from './piece.ts';

/** Takes corners: places, and where the texture is read, as shares of its size. */
export type Patches = Pick<Piece, 'corner'>;

/** The picture with the share (0, 0) at its upper left and (1, 1) at its lower right, wherever it lies in its texture. */
class Cutout {
  readonly width: number;
  readonly height: number;
  readonly #to: Patches;
  readonly #frame: SpriteFrame;
  readonly #area: Box;

  constructor(to: Patches, frame: SpriteFrame) {
    const { texture, area } = frame;
    this.#to = to;
    this.#frame = frame;
    this.#area = area ?? { x: 0, y: 0, width: texture.width, height: texture.height };
    this.width = this.#area.width;
    this.height = this.#area.height;
  }

  corner(x: number, y: number, across: number, down: number): void {
    const { texture, rotated } = this.#frame;
    const area = this.#area;
    const u = area.x + (rotated ? (1 - down) * area.height : across * area.width);
    const v = area.y + (rotated ? across * area.width : down * area.height);
    this.#to.corner(x, y, u / texture.width, v / texture.height);
  }

  /** The part of the picture between two of its shares, over a box. */
  patch({ x, y, width, height }: Box, left = 0, top = 0, right = 1, bottom = 1): void {
    this.corner(x, y, left, top);
    this.corner(x + width, y, right, top);
    this.corner(x + width, y + height, right, bottom);
    this.corner(x, y + height, left, bottom);
  }
}

export function layFrame(to: Patches, frame: SpriteFrame, box: Box, fill: Fill, share: number): void {
  const picture = new Cutout(to, frame);
  if (!(picture.width > 0 && picture.height > 0)) return;
  const over = trimmed(frame, picture, box);
  const { x, y, width, height } = over;
  if (fill === 'tiled') tile(picture, box);
  else if (fill === 'round') sweep(picture, over, share);
  else if (fill === 'leftToRight') picture.patch({ x, y, width: width * share, height }, 0, 0, share, 1);
  else if (fill === 'bottomToTop') {
    picture.patch({ x, y: y + height * (1 - share), width, height: height * share }, 0, 1 - share, 1, 1);
  } else if (frame.insets) stretch(picture, frame.insets, box);
  else if (frame.mesh) layMesh(to, frame, frame.mesh, box);
  else picture.patch(over);
}

/** Triangle by triangle; each is a patch whose last two corners are one. */
function layMesh(to: Patches, frame: SpriteFrame, mesh: Mesh, box: Box): void {
  const { texture } = frame;
  const [across, down] = [box.width / frameWidth(frame), box.height / frameHeight(frame)];
  const put = (i: number) =>
    to.corner(
      box.x + mesh.x[i]! * across,
      box.y + mesh.y[i]! * down,
      mesh.u[i]! / texture.width,
      mesh.v[i]! / texture.height,
    );
  for (let i = 0; i + 2 < mesh.triangles.length; i += 3) {
    const [a, b, c] = mesh.triangles.slice(i, i + 3) as [number, number, number];
    for (const corner of [a, b, c, c]) put(corner);
  }
}

/** The ribbon behind something that moves, piece by piece from its thin end. */
export function layStreak(to: Patches, line: MotionStreak['line']): void {
  const edges = line.map((point, i) => {
    const [before, after] = [line[i - 1] ?? point, line[i + 1] ?? point];
    const half = point.width / 2 / (Math.hypot(after.x - before.x, after.y - before.y) || 1);
    return { ...point, acrossX: (before.y - after.y) * half, acrossY: (after.x - before.x) * half };
  });
  const put = (i: number, side: 1 | -1) => {
    const { x, y, acrossX, acrossY } = edges[i]!;
    to.corner(x + acrossX * side, -y - acrossY * side, (1 - side) / 2, i / (edges.length - 1));
  };
  for (let i = 1; i < edges.length; i++) {
    put(i - 1, 1);
    put(i, 1);
    put(i, -1);
    put(i - 1, -1);
  }
}

/** Where the picture lies in the box, its cut-away edges counted. */
function trimmed(frame: SpriteFrame, { width, height }: Cutout, box: Box): Box {
  const across = box.width / frameWidth(frame);
  const down = box.height / frameHeight(frame);
  return {
    x: box.x + ((frameWidth(frame) - width) / 2 + (frame.offsetX ?? 0)) * across,
    y: box.y + ((frameHeight(frame) - height) / 2 - (frame.offsetY ?? 0)) * down,
    width: width * across,
    height: height * down,
  };
}

/** Nine-slice: corners keep their size, edges grow along one way, the middle along both. */
function stretch(picture: Cutout, { left, right, top, bottom }: NonNullable<SpriteFrame['insets']>, box: Box): void {
  const across = Math.min(1, box.width / (left + right || 1));
  const down = Math.min(1, box.height / (top + bottom || 1));
  const columns = [0, left * across, box.width - right * across, box.width];
  const rows = [0, top * down, box.height - bottom * down, box.height];
  const lefts = [0, left / picture.width, 1 - right / picture.width, 1];
  const tops = [0, top / picture.height, 1 - bottom / picture.height, 1];
  for (let row = 0; row < 3; row++) {
    for (let column = 0; column < 3; column++) {
      const [x, y] = [columns[column]!, rows[row]!];
      const patch = { x: box.x + x, y: box.y + y, width: columns[column + 1]! - x, height: rows[row + 1]! - y };
      picture.patch(patch, lefts[column], tops[row], lefts[column + 1], tops[row + 1]);
    }
  }
}

/** Repeats the picture in its own size from the lower left. */
function tile(picture: Cutout, box: Box): void {
  for (let up = 0; up < box.height; up += picture.height) {
    const height = Math.min(picture.height, box.height - up);
    for (let x = 0; x < box.width; x += picture.width) {
      const width = Math.min(picture.width, box.width - x);
      const patch = { x: box.x + x, y: box.y + box.height - up - height, width, height };
      picture.patch(patch, 0, 1 - height / picture.height, width / picture.width, 1);
    }
  }
}

/** Where the hand of a clock passes the corners of its box, as shares of a turn. */
const CORNERS = [1 / 8, 3 / 8, 5 / 8, 7 / 8, 1];

/** The part that the hand of a clock has passed. */
function sweep(picture: Cutout, { x, y, width, height }: Box, share: number): void {
  const put = (across: number, down: number) => picture.corner(x + across * width, y + down * height, across, down);
  const putEdge = (turn: number) => {
    const [across, down] = [Math.sin(turn * 2 * Math.PI), -Math.cos(turn * 2 * Math.PI)];
    const far = Math.max(Math.abs(across), Math.abs(down)) * 2;
    put(0.5 + across / far, 0.5 + down / far);
  };
  let from = 0;
  for (const corner of CORNERS) {
    const to = Math.min(share, corner);
    if (to <= from) break;
    put(0.5, 0.5);
    putEdge(from);
    putEdge(to);
    putEdge(to);
    from = to;
  }
}

const CIRCLE_STEPS = 64;

/** A shape of a drawn mask, which counts y upwards. */
export function layStencil(to: Patches, shape: StencilShape): void {
  if ('corner' in shape) {
    const { corner, width, height } = shape;
    for (const [x, y] of [
      [0, 0],
      [width, 0],
      [width, height],
      [0, height],
    ] as const)
      to.corner(corner.x + x, -corner.y - y, 0, 0);
    return;
  }
  const { circle, radius } = shape;
  const edge = (step: number) => {
    const turn = (step / CIRCLE_STEPS) * 2 * Math.PI;
    to.corner(circle.x + Math.cos(turn) * radius, -circle.y + Math.sin(turn) * radius, 0, 0);
  };
  for (let step = 0; step < CIRCLE_STEPS; step += 2) {
    to.corner(circle.x, -circle.y, 0, 0);
    edge(step);
    edge(step + 1);
    edge(step + 2);
  }
}
