/*
 * Guards what a revive depends on from two sides. One test searches the source text of the level
 * classes for `#` fields that may change in play; it runs no level, so it judges a field by how it
 * is written. The other checks that `copyOf` and `refill` restore changed collections.
 */
import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { expect, test } from 'vitest';
import { copyOf, refill } from './remember.ts';

const GAME = join(import.meta.dirname, '..');
const LEVEL = /^export (default |abstract )*class \w+[^{]*? extends \w*Level/m;
/** A field that only its class can see, with its type and its first value. */
const HIDDEN = /^ {2}(?:readonly )?#(\w+)([?!]?:[^;\n]*)?( = .*)?;?$/gm;
/** A revive begins without what a finger has hold of, and what is on its way. */
const FLEETING = /Fleeting|Tween|Promise|=>/;

test('a revive brings back all that a level remembers: what changes in its play is no #field', () => {
  const files = readdirSync(GAME, { recursive: true, encoding: 'utf8' });
  const forgotten = files
    .filter(file => /^level\d?[\\/].*\.ts$/.test(file) && !/\.(scene|play|test)\.ts$/.test(file))
    .flatMap(file => {
      const code = readFileSync(join(GAME, file), 'utf8');
      if (!LEVEL.test(code)) return [];
      // A field passes if its type or first value looks fleeting: `#count = 0` is reported,
      // `#flight?: Promise<void>` is not.
      const fields = [...code.matchAll(HIDDEN)].filter(([, , type = '', value = '']) => !FLEETING.test(type + value));
      return fields.map(([, name]) => `${file}: make #${name} "protected ${name}"`);
    });
  expect(forgotten).toEqual([]);
});

test.each([
  ['a list', [1, 2], (list: number[]) => list.push(3)],
  ['a set', new Set([1]), (set: Set<number>) => set.add(2)],
  ['a map', new Map([[1, 2]]), (map: Map<number, number>) => map.set(1, 3).set(2, 3)],
  ['a record', { left: 1 }, (record: Record<string, number>) => Object.assign(record, { left: 2, right: 3 })],
])('%s stays the same one, and has what it had', (_, thing, change: (thing: never) => unknown) => {
  const before = copyOf(thing);
  change(thing as never);
  // Fails if the copy shares its contents with the thing, since the change would then show in
  // both.
  expect(thing).not.toEqual(before);
  // It must be the same object, because whoever holds a reference to it would otherwise keep the
  // changed one.
  expect(refill(thing, before)).toBe(thing);
  expect(thing).toEqual(before);
});
