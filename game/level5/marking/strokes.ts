// Strokes on paper, told by their corners.

import { boxAround, type Point, polygonsMeet } from '../../../engine/geometry.ts';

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

const lowestOf = (stroke: Stroke): Point => stroke.reduce((low, point) => (point.y <= low.y ? point : low));
const highestOf = (stroke: Stroke): Point => stroke.reduce((high, point) => (point.y > high.y ? point : high));

/** Two strokes that stand on the same foot, one leaning to the left and one to the right: whoever lifts the pen at the corner. */
function isTickOfTwo(...strokes: readonly [Stroke, Stroke]): boolean {
  const [foot, other] = strokes.map(lowestOf) as [Point, Point];
  const leans = strokes.map(stroke => highestOf(stroke).x - lowestOf(stroke).x);
  const { width, height } = boxAround(strokes.flat());
  const isJoined = Math.abs(foot.x - other.x) < width / 4 && Math.abs(foot.y - other.y) < height / 4;
  return isJoined && Math.min(...leans) < 0 && Math.max(...leans) > 0;
}

/** One corner makes a tick, and so do two strokes that meet at their feet; a second stroke across the first one makes a cross. */
export function checkPointsShape(stroke: Stroke, firstLine?: Stroke): Shape {
  if (stroke.length < 2) return 'none';
  if (firstLine && isTickOfTwo(firstLine, stroke)) return 'tick';
  if (firstLine) return polygonsMeet(ribbon(stroke), ribbon(firstLine)) ? 'cross' : 'none';
  const lowest = lowestOf(stroke);
  if (lowest === stroke.at(-1)) return 'line';
  const corners = cornersIn(stroke, lowest);
  return corners > 1 ? 'none' : corners === 1 ? 'tick' : 'line';
}
