import { expect, test, vi } from 'vitest';
import { Skeleton } from '../../../engine/skeleton.ts';
import { visitLevel } from '../../../player/trial.ts';
import type { SeatSwapLevelBase } from '../seatSwap/SeatSwapLevelBase.ts';
import { swapping } from './pairStory.play.ts';

const [LADY_AND_MAID, TUBS, TAXI, PALACE, NEW_YEAR] = [27851, 30174, 27641, 27850, 30198];

test('the right clothes stay on, the wrong ones come off again, and what is in a hand is put down', async () => {
  const { level, player, leave } = await visitLevel(LADY_AND_MAID);
  const first = (level as unknown as SeatSwapLevelBase).named('nv1').get(Skeleton)!;
  const has = (slot: string) => first.slotAlpha(slot) === 1;
  const bowl: boolean[] = [];
  for (const swaps of [false, true, false, true]) {
    await player.until(() => player.sees('wall'), 'no wall comes');
    await (swaps ? player.swipe('HSlideRole', 'left') : player.tap('HSlideRole'));
    await player.until(() => !player.sees('wall'), 'the wall does not arrive');
    bowl.push(has('s4_1_0'));
  }
  await player.until(() => player.sees('wall'), 'no wall comes');
  expect(['s1_1_0', 's2_2_0', 's3_2a_0'].map(has)).toEqual([false, false, true]); // hair, soot, dress
  expect([...bowl, has('s4_1_0')]).toEqual([false, false, false, true, false]);
  leave();
});

test('whoever slides the wrong half of a wall has time to see the right one', async () => {
  const { level, player, leave } = await visitLevel(TUBS);
  await player.until(() => player.sees('wall'), 'no wall comes');
  const tubs = level as unknown as SeatSwapLevelBase & { updateWall(): void };
  tubs.curStep = 8;
  tubs.updateWall();
  await player.wait(4);
  const wall = tubs.named('wall');
  await player.slide([85, wall.y], [-60, wall.y]);
  const { y: before } = wall;
  await player.wait(2);
  expect(wall.y).toBe(before);
  await player.drag('item1', 'item2');
  await player.until(() => player.sees('item0'), 'nothing comes of it');
  leave();
});

test('where changing places does no good, the wall waits while a hand shows what to push', async () => {
  const { level, player, leave } = await visitLevel(TAXI);
  await player.until(() => player.sees('wall'), 'no wall comes');
  const ride = level as unknown as SeatSwapLevelBase & { updateWall(): void };
  ride.curStep = 8;
  ride.updateWall();
  await player.wait(4);
  await player.swipe('HSlideRole', 'right');
  const wall = ride.named('wall');
  const { y: before } = wall;
  await player.wait(1);
  expect(wall.y).toBe(before);
  const hand = [...(level as unknown as SeatSwapLevelBase).node.all()].find(({ name }) => name === 'tipHand')!;
  expect(hand.worldPosition.y).toBeGreaterThan(ride.named('role1').worldPosition.y + 200);
  leave();
});

test('a touch on a thing that hangs right makes nobody shake the head', async () => {
  const { level, player, leave } = await visitLevel(PALACE);
  await player.until(() => player.sees('wall'), 'no wall comes');
  await player.wait(1);
  const palace = level as unknown as SeatSwapLevelBase & { moveHead(): void };
  const shakes = vi.spyOn(palace, 'moveHead');
  const { x, y } = palace.named('item1').worldPosition;
  const at = palace.node.toLocal({ x, y });
  await player.slide([at.x, at.y], [at.x, at.y]);
  await player.wait(0.1);
  expect(shakes).not.toHaveBeenCalled();
  leave();
});

test('a tip after the last loss tells the mistake', async () => {
  const { level, player, leave } = await visitLevel(NEW_YEAR);
  const { loseForGood } = swapping(Array<'left'>(8).fill('left'));
  await loseForGood(player);
  await player.wait(20);
  expect((level as unknown as SeatSwapLevelBase).func_getTips()).toContain('您的操作已失误');
  leave();
});
