import { readFileSync } from 'node:fs';
import { describe, expect, test } from 'vitest';
import { boxOf } from '../render.ts';
import { drawUi, PIECES, type PieceName } from '../ui.ts';
import { drawIcon, drawProp, findProp, type PropName, prop } from './props.ts';
import { TOUCHABLE } from './sizes.ts';

const rows = readFileSync(new URL('props.tsv', import.meta.url), 'utf8')
  .trim()
  .split('\n')
  .slice(1);

describe('words', () => {
  test('every thing that levels ask for has a picture, in English and in Chinese', () => {
    const pictures = new Set(rows.flatMap(row => row.split('\t').slice(0, 2).map(findProp)));
    const empty = [...pictures].filter(name => {
      const { width, height } = boxOf(prop(name), 0);
      return Math.max(width, height) < 40;
    });
    expect(empty).toEqual([]);
  });

  test.each([
    ['frige', /fridge/],
    ['icon:umbrela', /umbrella/],
    ['icon:hand-mirror', /mirror/],
    ['冰香', /冰箱/],
  ])('"%s" is no word, and the error says what is near', (word, near) => {
    expect(() => findProp(word)).toThrow(near);
    expect(() => drawProp(word as PropName)).toThrow(near);
  });

  test.each([
    ['a pair of dirty old running shoes', 'icon:running-shoe'],
    ['the dirty towel', 'towel'],
    ['wolves', 'icon:wolf'],
    ['毛巾', 'towel'],
  ])('"%s" is %s', (phrase, name) => {
    expect(findProp(phrase)).toBe(name);
  });
});

describe('pictures for a scene', () => {
  test.each([
    ['a cup', drawProp('cup')],
    ['a phone', drawProp('phone')],
    ['a thin thermos', drawProp('thermos')],
    ['an icon', drawIcon('bento-box')],
    ['drops asked for very small', drawProp('drops', { high: 20 })],
  ])('%s stands on the ground and can be hit by a finger', (_, drawing) => {
    const { y, width, height } = drawing.box();
    expect(Math.min(width, height)).toBeGreaterThanOrEqual(TOUCHABLE);
    expect(Math.abs(y + height)).toBeLessThan(8);
  });

  test('sizes fit together', () => {
    const words: PropName[] = ['cup', 'phone', 'fridge', 'icon:elephant'];
    const heights = words.map(word => drawProp(word).box().height);
    expect(heights).toEqual([...new Set(heights)].sort((a, b) => a - b));
  });

  test('the same words give the same picture, other words another one', () => {
    expect(drawProp('fridge', { open: 1 })).toBe(drawProp('fridge', { open: 1 }));
    expect(drawProp('fridge', { open: 1 }).svg()).not.toBe(drawProp('fridge').svg());
  });
});

test('every piece that can be stretched has something to stretch between its insets', () => {
  for (const name of Object.keys(PIECES) as PieceName[]) {
    const { insets, box } = name === 'mark' ? drawUi(name, 'lock') : drawUi(name as 'panel');
    if (!insets) continue;
    expect(insets.left + insets.right, name).toBeLessThan(box().width);
    expect(insets.top + insets.bottom, name).toBeLessThan(box().height);
  }
});
