// The main line with everything that is in it.

import type { LevelScene } from './kit/scene.ts';
import { familyOf } from './levels.ts';
import { ORDER } from './order.ts';
import { isTold } from './stories.ts';

/** Each family is spread over the whole row, so that no two neighbours play alike. */
function mixed(levels: readonly LevelScene[]): LevelScene[] {
  const places = levels.map(level => {
    const family = levels.filter(({ id }) => familyOf(id) === familyOf(level.id));
    return { level, share: (family.indexOf(level) + 0.5) / family.length };
  });
  return places.sort((a, b) => a.share - b.share).map(({ level }) => level);
}

/** First those that have a place in the order, then all others: there is no level that players cannot reach. */
export function mainLine(levels: readonly LevelScene[]): LevelScene[] {
  const placed = ORDER.map(id => {
    const level = levels.find(level => level.id === id);
    if (!level) throw new Error(`workshop/order.ts names level ${id}, which has no scene`);
    return level;
  });
  const others = levels.filter(level => !placed.includes(level));
  return [...placed, ...mixed(others)].filter(({ id }) => !isTold(id));
}
