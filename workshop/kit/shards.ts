// A picture broken into pieces that fit together.

import type { Svg } from '../../art/draw.ts';
import { drawing } from '../../art/index.ts';
import type { Art } from './art.ts';

type Corner = readonly [x: number, y: number];
export interface Shard {
  readonly art: Art;
  /** From the middle of the whole picture, y upwards. */
  readonly at: readonly [x: number, y: number];
}

/** The part of a shape that is nearer to one point than to another. */
const nearer = (shape: readonly Corner[], [px, py]: Corner, [qx, qy]: Corner): Corner[] => {
  const [mx, my] = [(px + qx) / 2, (py + qy) / 2];
  const side = ([x, y]: Corner) => (x - mx) * (px - qx) + (y - my) * (py - qy);
  return shape.flatMap((corner, i) => {
    const next = shape[(i + 1) % shape.length]!;
    const [a, b] = [side(corner), side(next)];
    const crossing: Corner[] =
      a * b < 0
        ? [[corner[0] + ((next[0] - corner[0]) * a) / (a - b), corner[1] + ((next[1] - corner[1]) * a) / (a - b)]]
        : [];
    return a >= 0 ? [corner, ...crossing] : crossing;
  });
};

/** Between -1 and 1, the same each time. */
const jitter = (i: number) => Math.sin(i * 127.1 + 311.7) * 0.9;

/**
 * One piece for each number of a row, the upper row first: `[5, 6, 5]` breaks a picture into sixteen. Rims end at the `outline`
 * of what is no rectangle.
 */
export function shards(whole: Art, rows: readonly number[], rim = '#ffffff', outline?: Svg): readonly Shard[] {
  const box = whole.box();
  const [height, middle] = [box.height / rows.length, [box.x + box.width / 2, box.y + box.height / 2] as const];
  const points = rows.flatMap((count, r) =>
    Array.from({ length: count }, (_, i): Corner => {
      const width = box.width / count;
      const seed = r * 17 + i;
      return [box.x + width * (i + 0.5 + jitter(seed) * 0.24), box.y + height * (r + 0.5 + jitter(seed + 50) * 0.24)];
    }),
  );
  const frame: readonly Corner[] = [
    [box.x, box.y],
    [box.x + box.width, box.y],
    [box.x + box.width, box.y + box.height],
    [box.x, box.y + box.height],
  ];
  return points.map(point => {
    const shape = points.reduce<readonly Corner[]>(
      (left, other) => (other === point ? left : nearer(left, point, other)),
      frame,
    );
    const [xs, ys] = [shape.map(([x]) => x), shape.map(([, y]) => y)];
    const [x, y] = [Math.min(...xs), Math.min(...ys)];
    const [w, h] = [Math.max(...xs) - x, Math.max(...ys) - y];
    const id = `shard_${[x, y, w].map(Math.round).join('_').replaceAll('-', 'm')}`; // many of them may be drawn on one sheet
    const corners = shape.map(corner => corner.map(Math.round).join()).join(' ');
    const edge = outline ? ` clip-path="url(#${id}_edge)"` : '';
    return {
      art: drawing(
        () =>
          `<clipPath id="${id}"><polygon points="${corners}"/></clipPath>${edge && `<clipPath id="${id}_edge">${outline}</clipPath>`}<g clip-path="url(#${id})">${whole.svg()}<g${edge}><polygon points="${corners}" fill="none" stroke="${rim}" stroke-opacity=".55" stroke-width="4"/></g></g>`,
        () => ({ x, y, width: w, height: h }),
      ),
      at: [x + w / 2 - middle[0], middle[1] - y - h / 2],
    };
  });
}
