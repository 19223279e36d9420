import { expect, test } from 'vitest';
import { visitLevel } from '../../../player/trial.ts';

const PHONE_WALKER = 30038;

test('a wall waits for whoever still reads, and comes on with the first swipe', async () => {
  const { player, leave } = await visitLevel(PHONE_WALKER);
  await player.until(() => player.sees('wall'), 'no wall comes');
  await player.wait(20);
  expect(player.sees('wall')).toBe(true);
  await player.swipe('HSlideRole', 'left');
  await player.wait(2);
  expect(player.sees('wall')).toBe(false);
  leave();
});
