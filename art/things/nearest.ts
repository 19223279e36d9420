// Finds what somebody probably meant.

/** How many letters have to be changed, added or left out to turn one word into the other. */
function distance(a: string, b: string): number {
  let row = Array.from({ length: b.length + 1 }, (_, i) => i);
  for (const [i, letter] of [...a].entries()) {
    const next = [i + 1];
    for (let k = 0; k < b.length; k++) {
      next.push(Math.min(row[k + 1]! + 1, next[k]! + 1, row[k]! + (letter === b[k] ? 0 : 1)));
    }
    row = next;
  }
  return row[b.length]!;
}

/** The few names most like a word, best first. A name that holds the whole word counts as near, however long it is. */
export function nearest(word: string, names: Iterable<string>, count = 4): string[] {
  const wanted = word.toLowerCase();
  const far = (name: string) => {
    const lower = name.toLowerCase();
    return lower.includes(wanted) ? 1 + (lower.length - wanted.length) / 20 : distance(wanted, lower);
  };
  return [...new Set(names)]
    .map(name => ({ name, far: far(name) }))
    .sort((a, b) => a.far - b.far)
    .slice(0, count)
    .map(({ name }) => name);
}

/** The error for a name that nothing has: it says what was asked for, and what there is instead. */
export const unknown = (kind: string, word: string, names: Iterable<string>) =>
  new Error(`no ${kind} for "${word}". Did you mean ${nearest(word, names).join(', ')}?`);
