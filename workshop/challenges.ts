// The challenge of each day.

import type { LevelScene } from './kit/scene.ts';

const LONGEST_MONTH = 31;

/** By day of the month: the far end of the main line, where few players have been. A short line begins anew. */
export function challengesOf(line: readonly LevelScene[]): LevelScene[] {
  const levels = line.slice(-LONGEST_MONTH);
  return Array.from({ length: LONGEST_MONTH }, (_, day) => levels[day % levels.length]!);
}
