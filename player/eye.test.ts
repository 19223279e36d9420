import { expect, test } from 'vitest';
import { Eye } from './eye.ts';

test('whoever has looked at the opening is still in time for the first wall, and has as long for the next one', async () => {
  const eye = await Eye.open(27523);
  await eye.does('swipe 180 500 left');
  await eye.does('swipe 180 500 left');
  expect(eye.news().join()).not.toContain('别站中间');
});
