// Big things that neighbours and waiters carry to people in a bath.

import { dot, line, rect, repeat } from '../../../art/draw.ts';
import { drawing } from '../../../art/index.ts';

const bulbs = (x: number, y: number) =>
  rect(x, y, 150, 34, '#eef1f8', 8) +
  rect(x, y + 24, 150, 10, '#c3cadb', 4) +
  repeat(
    3,
    i => dot(x + 28 + i * 47, y + 42, 24, '#ffe27a', 'opacity=".5"') + dot(x + 28 + i * 47, y + 40, 17, '#ffc23d'),
  );

/** A heat lamp with its bulbs. */
export const heatLamp = drawing(() => bulbs(0, 0));
/** It stands behind the bath, and shines on whoever sits there. */
export const overHead = {
  icon: drawing(() => line('12,34 12,560', '#8f97ad', 10) + rect(-20, 552, 64, 12, '#8f97ad', 5) + bulbs(0, 0)),
  at: 'feet',
  size: 480,
  dy: -165,
  z: -9,
} as const;
/** A summer bed of bamboo, to lean on. */
export const bambooBed = drawing(
  () =>
    repeat(
      11,
      i =>
        rect(8 + i * 22, 14, 19, 112, i % 2 ? '#b9bf5a' : '#c9cf6e', 8) +
        line(
          [
            [10 + i * 22, 62],
            [25 + i * 22, 62],
          ],
          '#8f9640',
          4,
        ),
    ) +
    rect(0, 6, 256, 16, '#8f9640', 8) +
    rect(0, 112, 256, 16, '#8f9640', 8) +
    rect(12, 122, 16, 50, '#8f9640', 5) +
    rect(228, 122, 16, 50, '#8f9640', 5),
);
