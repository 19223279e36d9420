/*
 * Compares a drawn sign with stored examples as sets of points. Examples and drawings alike go
 * through normalise, which spaces the points evenly, brings them to a common size and centres
 * them. greedyMatch then adds up the distances between paired points, and Recognize takes the
 * example with the least sum.
 */
import { distance, type Point } from '../../../engine/geometry.ts';

/** A point with the number of its stroke. */
export interface StrokePoint extends Point {
  readonly id: number;
}
interface PointCloud {
  readonly Name: string;
  readonly Points: readonly StrokePoint[];
}
export interface Result {
  readonly Name: string;
  /** 0 to 1, the best. */
  readonly Score: number;
}

const COUNT = 32;
const STEP = Math.floor(Math.sqrt(COUNT));

/** As many points as in every other cloud, at equal distances along the strokes. */
function resample(points: readonly StrokePoint[]): StrokePoint[] {
  const isOneStroke = (i: number) => points[i]!.id === points[i - 1]!.id;
  const all = points.reduce(
    (sum, point, i) => sum + (i > 0 && isOneStroke(i) ? distance(points[i - 1]!, point) : 0),
    0,
  );
  // 32 points leave 31 gaps, and the jump from one stroke to the next is not part of the length:
  // strokes of 310 together give a point at every 10.
  const interval = all / (COUNT - 1);
  const found = [points[0]!];
  let gone = 0;
  for (let i = 1; i < points.length; i++) {
    if (!isOneStroke(i)) continue;
    const to = points[i]!;
    let from = points[i - 1]!;
    // What is left of one segment counts towards the next point: with an interval of 10 and 4
    // gone, it lies 6 further on. Without left > 0 a drawing of no length would divide 0 by 0.
    for (let left = distance(from, to); left > 0 && gone + left >= interval; left = distance(from, to)) {
      const share = (interval - gone) / left;
      from = { x: from.x + (to.x - from.x) * share, y: from.y + (to.y - from.y) * share, id: to.id };
      found.push(from);
      gone = 0;
    }
    gone += distance(from, to);
  }
  // Rounding can leave the last point out, and cloudDistance reads exactly COUNT points, so the
  // end is filled up with the last one.
  while (found.length < COUNT) found.push(points.at(-1)!);
  return found.slice(0, COUNT);
}

/** Wherever and however large it was drawn. */
function normalise(points: readonly StrokePoint[]): StrokePoint[] {
  const cloud = resample(points);
  const [xs, ys] = [cloud.map(({ x }) => x), cloud.map(({ y }) => y)];
  // One size for both axes keeps the proportions, so a flat tick stays flat. The points must not
  // all lie in one place, or this is 0 and the division below gives no usable numbers.
  const size = Math.max(Math.max(...xs) - Math.min(...xs), Math.max(...ys) - Math.min(...ys));
  const mean = (values: readonly number[]) => values.reduce((a, b) => a + b) / values.length;
  const [x0, y0] = [mean(xs), mean(ys)];
  return cloud.map(({ x, y, id }) => ({ x: (x - x0) / size, y: (y - y0) / size, id }));
}

/** Each point with its nearest free partner, beginning at `start`; the first ones weigh most. */
function cloudDistance(one: readonly Point[], other: readonly Point[], start: number): number {
  const free = new Set(other);
  let sum = 0;
  for (let i = 0; i < COUNT; i++) {
    const point = one[(start + i) % COUNT]!;
    let [nearest, least] = [other[0]!, Number.POSITIVE_INFINITY];
    for (const partner of free) {
      const away = distance(point, partner);
      if (away < least) [nearest, least] = [partner, away];
    }
    free.delete(nearest);
    // Weights fall from 1 to 1/32, because the late points have to take whatever partners are
    // left.
    sum += least * (1 - i / COUNT);
  }
  return sum;
}

function greedyMatch(one: readonly Point[], other: readonly Point[]): number {
  let best = Number.POSITIVE_INFINITY;
  // The sum depends on where the pairing starts and on which cloud does the choosing, so starts 0,
  // 5, 10 and on to 30 are tried both ways.
  for (let start = 0; start < COUNT; start += STEP)
    best = Math.min(best, cloudDistance(one, other, start), cloudDistance(other, one, start));
  return best;
}

/** Knows drawn signs again by their points. The order and direction of the strokes are all the same. */
export class PointClouds {
  readonly PointClouds: PointCloud[] = [];

  addPointCloud(name: string, points: readonly StrokePoint[]): void {
    this.PointClouds.push({ Name: name, Points: normalise(points) });
  }

  Recognize(points: readonly StrokePoint[]): Result {
    const cloud = normalise(points);
    let best = { Name: 'No match.', away: Number.POSITIVE_INFINITY };
    for (const { Name, Points } of this.PointClouds) {
      const away = greedyMatch(cloud, Points);
      if (away < best.away) best = { Name, away };
    }
    // Sums up to 1 count as perfect; 1.25 gives 0.8, 2 gives 0.5, and with no clouds stored the
    // score is 0.
    return { Name: best.Name, Score: 1 / Math.max(1, best.away) };
  }
}
