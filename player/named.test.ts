import { expect, test } from 'vitest';
import { namedIn } from './named.ts';

test('tips and cards name what is seen, thing and place apart', async () => {
  const named = await namedIn(27495);
  const names = named.map(({ name }) => name);
  expect(names).toContain('犁');
  expect(named.every(({ picture }) => picture.startsWith('iVBOR'))).toBe(true);
  const carried = (await namedIn(30042)).map(({ name }) => name);
  expect(carried).toEqual(expect.arrayContaining(['糯米', '窗户', '道士的布袋']));
});
