import { expect, test } from 'vitest';
import { gives, onSign } from './gives.ts';

test.each([
  ['30', 30, '+30'],
  ['-8', -8, '-8'],
  ['0', 0, '0'],
  ['4×7', 28, '+4×7'],
  ['8^4', 4096, '+8^4'],
  ['×2', 100, '×2'],
  ['x4', 300, 'x4'],
  ['x2.5', 150, 'x2.5'],
  ['/2', -50, '/2'],
  ['3！', 6, '+3！'],
  ['5!', 120, '+5!'],
  ['-5！', -120, '-5！'],
])('"%s" adds %d to a hundred', (text, added, sign) => {
  expect(gives(text, 100)).toBe(added);
  expect(onSign(text)).toBe(sign);
});
