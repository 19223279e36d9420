// What a stroke on paper is, told by its corners.

import { type Point, polygonsMeet } from '../../../engine/geometry.ts';

export type Shape = 'none' | 'line' | 'tick' | 'cross';
type Stroke = readonly Point[];

/** Corners are looked for in strokes of more points, so many of them to either side. */
const [LONG, BESIDE] = [15, 5];

/** Comes down from the upper left and leaves towards the upper right. */
function isCorner(stroke: Stroke, h: number): boolean {
  const [here, before, after] = [stroke[h]!, stroke[h - BESIDE]!, stroke[h + BESIDE]!];
  return before.x < here.x && before.y > here.y && after.x > here.x && after.y >= here.y;
}
function cornersIn(stroke: Stroke, lowest: Point): number {
  const [start, end] = [stroke[0]!, stroke.at(-1)!];
  if (stroke.length <= LONG) return end.x > start.x && start.y > lowest.y && end.y > lowest.y ? 1 : 0;
  let corners = 0;
  for (let h = BESIDE; h < stroke.length - BESIDE; h++)
    if (isCorner(stroke, h)) {
      corners++;
      h += BESIDE - 1;
    }
  return corners;
}

const ribbon = (stroke: Stroke): Point[] => [...stroke, ...[...stroke].reverse().map(({ x, y }) => ({ x: x + 1, y }))];

/** One corner makes a tick, a second stroke across the first one a cross. */
export function checkPointsShape(stroke: Stroke, firstLine?: Stroke): Shape {
  if (stroke.length < 2) return 'none';
  if (firstLine) return polygonsMeet(ribbon(stroke), ribbon(firstLine)) ? 'cross' : 'none';
  const lowest = stroke.reduce((low, point) => (point.y <= low.y ? point : low));
  if (lowest === stroke.at(-1)) return 'line';
  const corners = cornersIn(stroke, lowest);
  return corners > 1 ? 'none' : corners === 1 ? 'tick' : 'line';
}
