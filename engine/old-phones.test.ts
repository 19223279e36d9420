/*
 * Asks the language's own methods a set of questions, takes those methods away, lets teachAll fill
 * the gaps and expects the same answers again.
 */
import { expect, test } from 'vitest';
import { teachAll } from './old-phones.ts';

const odd = (number: number) => number % 2 === 1;
const LIST = [3, 1, 10, 5, 2];
/** The language's own answers, before it forgets. */
const questions = {
  at: () => [LIST.at(0), LIST.at(-1), LIST.at(1), LIST.at(9), 'text'.at(-1), new Uint8Array(LIST).at(-2)],
  findLast: () => [LIST.findLast(odd), LIST.findLast(n => n > 99)],
  findLastIndex: () => [LIST.findLastIndex(odd), LIST.findLastIndex(n => n > 99)],
  toReversed: () => LIST.toReversed(),
  // Without an order the numbers compare as text: 1, 10, 2, 3, 5. With one they come as 1, 2, 3,
  // 5, 10.
  toSorted: () => [LIST.toSorted(), LIST.toSorted((a, b) => a - b)],
  toSpliced: () => [LIST.toSpliced(1, 2), LIST.toSpliced(1, 0, 7, 8), LIST.toSpliced(-1, 1)],
  with: () => [LIST.with(0, 9), LIST.with(-1, 9)],
  replaceAll: () => [
    'a.b.c'.replaceAll('.', '$'),
    'a.b.c'.replaceAll(/\W/g, '-'),
    'aa'.replaceAll('a', (_, i) => `${i}`),
  ],
  hasOwn: () => [Object.hasOwn({ at: 1 }, 'at'), Object.hasOwn({}, 'toString')],
};

test('old phones learn what new ones know', () => {
  const known = Object.values(questions).map(ask => ask());
  // The built-in at of typed arrays sits on the prototype that they share, so both levels have to
  // be emptied.
  const pupils = [
    Array.prototype,
    String.prototype,
    Object,
    Uint8Array.prototype,
    Object.getPrototypeOf(Uint8Array.prototype),
  ];
  // Kept before anything is deleted, as the finally block puts these descriptors back even when
  // the test fails.
  const memory = pupils.map(pupil => [pupil, Object.getOwnPropertyDescriptors(pupil)] as const);
  try {
    for (const pupil of pupils)
      for (const name of Object.keys(questions)) delete (pupil as Record<string, unknown>)[name];
    teachAll();
    const learned = Object.values(questions).map(ask => ask());
    // Object.keys lists enumerable names only, so a method added by plain assignment would turn up
    // here.
    const seen = [...Object.keys(questions)].filter(name => Object.keys(Array.prototype).includes(name));
    expect([learned, seen]).toEqual([known, []]);
  } finally {
    for (const [pupil, methods] of memory)
      for (const name of Object.keys(questions))
        if (name in methods) Object.defineProperty(pupil, name, methods[name]!);
  }
});
