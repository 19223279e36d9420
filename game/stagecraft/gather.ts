// Things that become one when they are pushed together say so themselves.

import type { Point } from '../../engine/geometry.ts';
import type { Node } from '../../engine/node.ts';
import { type Tween, tween } from '../../engine/tween.ts';

/** So much of the way to the middle they go, and stay there for a moment. */
const GATHERS = { rests: 1.2, there: 0.3, stays: 0.6, back: 0.3, near: 0.45 } as const;

/** Now and then they run to each other, pile up and go home again, until somebody helps them. */
export function gather(things: readonly Node[], homes: readonly Point[]): readonly Tween<Node>[] {
  const middle = homes.reduce((sum, { x }) => sum + x, 0) / homes.length;
  return things.map((thing, i) => {
    const { x } = homes[i]!;
    return tween(thing)
      .wait(GATHERS.rests)
      .to(GATHERS.there, { x: x + (middle - x) * GATHERS.near }, 'backOut')
      .wait(GATHERS.stays)
      .to(GATHERS.back, { x }, 'sineInOut')
      .forever()
      .start();
  });
}
