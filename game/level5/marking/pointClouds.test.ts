/*
 * Checks that marks of other sizes, places, directions and stroke counts than the templates are
 * still recognised. Each case is turned into numbered strokes and compared with the same templates
 * that the level loads.
 */
import { expect, test } from 'vitest';
import { PointClouds, type StrokePoint } from './PointClouds.ts';
import { TEMPLATES } from './templates.ts';

/**
 * As in the templates, y grows upwards: the foot of a tick has the least y.
 */
type Place = readonly [x: number, y: number];
/**
 * The index of a stroke becomes its id, which keeps the jump between two strokes out of the
 * resampled path.
 */
const drawn = (...strokes: readonly (readonly Place[])[]): StrokePoint[] =>
  strokes.flatMap((stroke, id) => stroke.map(([x, y]) => ({ x, y, id })));

const clouds = new PointClouds();
for (const [name, points] of TEMPLATES) clouds.addPointCloud(name, points);

test.each([
  [
    'a small flat tick',
    'tick',
    [
      [
        [10, 30],
        [22, 18],
        [70, 42],
      ],
    ],
  ],
  [
    'a steep tick, far away',
    'tick',
    [
      [
        [900, 560],
        [930, 500],
        [990, 700],
      ],
    ],
  ],
  [
    'a tick from right to left',
    'tick',
    [
      [
        [70, 60],
        [25, 0],
        [0, 28],
      ],
    ],
  ],
  [
    'a tick in two strokes',
    'tick',
    [
      [
        [0, 40],
        [30, 0],
      ],
      [
        [30, 0],
        [100, 90],
      ],
    ],
  ],
  [
    'a cross',
    'cross',
    [
      [
        [0, 0],
        [90, 100],
      ],
      [
        [95, 5],
        [4, 96],
      ],
    ],
  ],
  [
    'a flat cross, drawn upwards',
    'cross',
    [
      [
        [0, 0],
        [120, 60],
      ],
      [
        [0, 66],
        [118, 0],
      ],
    ],
  ],
  [
    'a cross without lifting the pen',
    'cross',
    [
      [
        [0, 100],
        [100, 0],
        [100, 100],
        [0, 0],
      ],
    ],
  ],
] as const)('%s is a %s', (_, name, strokes) => {
  const result = clouds.Recognize(drawn(...strokes));
  expect(result.Name).toBe(name);
  // The level turns down scores below 0.7, so a mark that passes here is also clear enough there.
  expect(result.Score).toBeGreaterThanOrEqual(0.7);
});
