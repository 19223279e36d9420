import { describe, expect, test } from 'vitest';
import { written } from './lettering.ts';
import { boxOf } from './render.ts';

describe('words on things', () => {
  test.each([
    ['a word', '奖状', 100, 40],
    ['a long line', '出发前请清点家人', 100, 40],
    ['two lines', '第二杯/半价', 60, 60],
  ])('%s stays in its place and fills it', (_, text, width, height) => {
    const box = boxOf(written(text, 10, 20, width, height, '#000000'), 0);
    expect(box.x).toBeGreaterThanOrEqual(9);
    expect(box.y).toBeGreaterThanOrEqual(19);
    expect(box.x + box.width).toBeLessThanOrEqual(11 + width);
    expect(box.y + box.height).toBeLessThanOrEqual(21 + height);
    expect(Math.max(box.width / width, box.height / height)).toBeGreaterThan(0.75);
  });

  test('a letter that the font lacks is named', () => {
    expect(() => written('好𓀀', 0, 0, 100, 100, '#000000')).toThrow('𓀀');
  });
});
