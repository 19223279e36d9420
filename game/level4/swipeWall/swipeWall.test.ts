import { expect, test } from 'vitest';
import type { Player } from '../../../player/player.ts';
import { visitLevel } from '../../../player/trial.ts';
import { switches } from '../../common/switches.ts';

const REUNION = 27562;
const HUSBAND = 27524;
const RIGHT_SIDES = ['right', 'right', 'left', 'left', 'left', 'right'] as const;
const gone = (player: Player) => player.until(() => !player.sees('wall'), 'the wall does not come');

test('half of a wall slid away settles nothing, and the revive brings that wall again', async () => {
  const { player, leave } = await visitLevel(REUNION);
  switches.isBrowser = false;
  for (const side of RIGHT_SIDES) {
    await player.swipe('HSlideRole', side);
    await gone(player);
  }
  await player.swipe('LSlideWall', 'left');
  await gone(player);
  await player.revive();
  expect([player.reads('item1'), player.sees('item1')]).toEqual(['共享单车卡', true]);
  leave();
});

test.each([
  [REUNION, 'left'],
  [HUSBAND, 'right'],
] as const)('outside a browser the verdict on %s follows the first mistake', async (id, side) => {
  const { player, leave } = await visitLevel(id);
  switches.isBrowser = false;
  await player.swipe('HSlideRole', side);
  expect(await player.outcome()).toBe('offered a revive');
  leave();
});
