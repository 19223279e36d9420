import { expect, test } from 'vitest';
import { visitLevel } from '../../../player/trial.ts';

test('the next guest can be sent out while others are still on their way', async () => {
  const { level, player, leave } = await visitLevel(25738);
  const guests = level as unknown as { readonly _count: number; readonly curStep: number };
  await player.until(() => player.sees('RSlide4'), 'nobody is there');
  await player.swipe('RSlide4', 'right');
  await player.swipe('LSlide5', 'left');
  expect([player.sees('RSlide4'), player.sees('LSlide5'), guests.curStep]).toEqual([false, false, 0]);
  await player.until(() => guests.curStep === 2, 'they stay');
  expect(guests._count).toBe(2);
  leave();
});
