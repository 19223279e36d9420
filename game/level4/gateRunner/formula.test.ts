import { expect, test } from 'vitest';
import { assignedValue, formulaToValue, optionValue, type Times } from './formula.ts';

test.each<[text: string, current: number, change: number, times?: Times]>([
  ['+30', 0, 30],
  ['-8', 0, -8],
  ['5', 0, 0],
  ['', 7, 0],
  ['-2*3', 0, -6],
  ['3*2', 0, 6],
  ['*2', 120, 120, 'value'],
  ['/2', 7, -4],
  ['/2', -7, 3],
  ['/3', 888, -592],
  ['12/4', 0, 3],
  ['-12/4', 0, -3],
  ['-2^3', 0, -8],
  ['5!', 0, 120],
  ['-3!', 0, -6],
  ['-3！', 0, -3],
])('"%s" at %i changes the value by %i', (text, current, change, times) => {
  expect(optionValue(text, current, times)).toBe(change);
});

test.each([
  ['+5', 15],
  ['-5', 5],
  ['*2', 20],
  ['/4', 2.5],
  ['7/2', 3.5],
  ['3!', 6],
  ['2^3', 8],
  ['-2*3', 4],
])('"%s" makes 10 to %d', (text, value) => {
  expect(assignedValue(text, 10)).toBe(value);
  expect(formulaToValue(text, 10, 'assigned')).toBe(value - 10);
});
