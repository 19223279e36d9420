/*
 * Holds the example ticks and crosses that drawings are compared with. Several share a name, so
 * that steep, flat and lopsided forms each have a near match; only proportions count, as size and
 * place are evened out later.
 */
import type { Mark } from './MarkingLevelBase.ts';
import type { StrokePoint } from './PointClouds.ts';

/**
 * One id for all places makes them a single stroke; a cross with a lifted pen therefore needs ids
 * 0 and 1.
 */
const stroke = (id: number, ...places: readonly (readonly [x: number, y: number])[]): StrokePoint[] =>
  places.map(([x, y]) => ({ x, y, id }));
/** How people draw them. */
export const TEMPLATES: readonly (readonly [name: Mark, points: readonly StrokePoint[]])[] = [
  ['tick', stroke(0, [0, 40], [30, 0], [100, 90])],
  ['tick', stroke(0, [0, 28], [25, 0], [100, 48])],
  ['tick', stroke(0, [0, 30], [28, 0], [70, 120])],
  ['tick', stroke(0, [0, 80], [50, 0], [100, 80])],
  ['tick', stroke(0, [0, 34], [16, 0], [100, 110])],
  ['cross', [...stroke(0, [0, 0], [100, 100]), ...stroke(1, [0, 100], [100, 0])]],
  ['cross', [...stroke(0, [0, 0], [100, 55]), ...stroke(1, [0, 55], [100, 0])]],
  ['cross', [...stroke(0, [0, 0], [50, 110]), ...stroke(1, [0, 110], [50, 0])]],
  ['cross', stroke(0, [0, 100], [100, 0], [100, 100], [0, 0])],
];
