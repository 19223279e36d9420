// The words of a tip. Its scene marks where each deed after the first begins, and no player ever sees the mark.

const BEGINS = '|';

/** The deeds of a tip, in their order. Without a mark it tells only one. */
export const deedsIn = (tip: string): readonly string[] => tip.split(BEGINS);

/** The words of a tip from one of its deeds on: 0 is the first one, -1 the last one. The last one is always told. */
export function wordsFrom(tip: string, first = 0): string {
  const deeds = deedsIn(tip);
  return deeds.slice(Math.min(first, deeds.length - 1)).join('');
}

/** A tip that lists names, without those that are done. */
export const without = (tip: string, done: readonly string[], and: string): string =>
  done.reduce((rest, name) => rest.replace(`${and}${name}`, '').replace(`${name}${and}`, ''), tip);

/** The reply that a tip tells to choose. */
export const replyIn = (tip: string): string => (tip.startsWith('选') ? tip.slice(1) : tip);
