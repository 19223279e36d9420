// The main line with everything that is in it.

import type { LevelScene } from './kit/scene.ts';
import { ORDER } from './order.ts';
import { isTold } from './stories.ts';

/** First those that have a place in the order, then all others: there is no level that players cannot reach. */
export function mainLine(levels: readonly LevelScene[]): LevelScene[] {
  const placed = ORDER.map(id => {
    const level = levels.find(level => level.id === id);
    if (!level) throw new Error(`workshop/order.ts names level ${id}, which has no scene`);
    return level;
  });
  const others = levels.filter(level => !placed.includes(level));
  return [...placed, ...others].filter(({ id }) => !isTold(id));
}
