import { expect, test } from 'vitest';
import { Skeleton } from '../../../engine/skeleton.ts';
import { visitLevel } from '../../../player/trial.ts';
import type { SwipeWallLevelBase } from '../../stagecraft/SwipeWallLevelBase.ts';
import { take } from './flyingPanel.play.ts';

const BRIDE = 27523;
const isSpoilt = (level: object) => (level as { isLostInTheEnd: boolean }).isLostInTheEnd;

const OFFICE = 27942;

/** The way to the side takes 0.3 seconds. */
test.each([
  [BRIDE, 'left', 0.6, true],
  [BRIDE, 'left', 0.2, false],
  [OFFICE, 'right', 0.2, true],
] as const)(
  'who sets off in %i to the %s %s seconds before the panel lands gets the thing: %s',
  async (id, side, seconds, isTaken) => {
    const { level, player, leave } = await visitLevel(id);
    const bride = level as unknown as SwipeWallLevelBase;
    const height = () => bride.named('wall').y - bride.named('wallEnd').y;
    await player.until(() => player.sees('wall'), 'no panel comes');
    const pace = height() / bride.flightSeconds!;
    await player.until(() => height() < pace * seconds, 'the panel does not come near');
    await player.swipe('HSlideRole', side);
    await player.until(() => !player.sees('wall'), 'the panel does not land');
    await player.until(() => player.sees('wall'), 'no panel follows');
    expect([bride.curStep, isSpoilt(bride)]).toEqual([2, !isTaken]);
    leave();
  },
);

test('who sets off while somebody still speaks goes as soon as the next panel comes', async () => {
  const { level, player, leave } = await visitLevel(BRIDE);
  const bride = level as unknown as SwipeWallLevelBase;
  await player.until(() => player.sees('wall'), 'no panel comes');
  await player.swipe('HSlideRole', 'left');
  await player.until(() => !player.sees('wall'), 'the panel does not land');
  await player.slide([0, -300], [200, -300]);
  await player.until(() => player.sees('wall'), 'no panel comes');
  await player.wait(0.5);
  expect(bride._roleSeat).toBe(2);
  leave();
});

test('a panel waits for whoever taps what he wants, while a hand shows how to get it', async () => {
  const { level, player, leave } = await visitLevel(OFFICE);
  const woman = level as unknown as SwipeWallLevelBase;
  await player.until(() => player.sees('wall'), 'no panel comes');
  await player.tap('item2');
  await player.wait(woman.flightSeconds! + 1);
  await player.swipe('HSlideRole', 'right');
  await player.until(() => !player.sees('wall'), 'the panel does not land');
  expect(isSpoilt(woman)).toBe(false);
  leave();
});

const COUPLE = 28043;
const wears = (level: { named(name: string): SwipeWallLevelBase['node'] }, who: string, slot: string) =>
  level.named(who).get(Skeleton)!.shownAlpha(slot) > 0;

test('of a couple each gets what comes down on his side, wherever it belongs', async () => {
  const { level, player, leave } = await visitLevel(COUPLE);
  const couple = level as unknown as SwipeWallLevelBase;
  for (const isRight of [true, false]) {
    await player.until(() => player.sees('wall'), 'no panel comes');
    await player.until(() => !player.sees('wall'), 'the panel does not land');
    expect(isSpoilt(couple)).toBe(!isRight);
  }
  expect([wears(couple, 'nan', 's2_1_0'), wears(couple, 'nv', 's2_1_0')]).toEqual([true, false]); // the bride's rose
  leave();
});

test('after a revive nothing is left of what was wrong to wear, and all that was right', async () => {
  const { level, player, leave } = await visitLevel(OFFICE);
  const woman = level as unknown as SwipeWallLevelBase;
  for (let step = 1; step <= 8; step++) {
    await player.until(() => player.sees('wall'), 'no panel comes');
    await player.swipe('HSlideRole', step === 1 ? 'right' : 'left');
    await player.until(() => !player.sees('wall'), 'the panel does not land');
  }
  await player.revive();
  expect(woman.curStep).toBe(2);
  expect(['s1_2_0', 's2_1_0', 's4_1_0'].map(slot => wears(woman, 'nv', slot))).toEqual([true, false, false]);
  leave();
});

const DAUGHTER = 27849;

test.each([
  ['left', 'normal', 'fat'],
  ['right', 'fat', 'normal'],
] as const)('what she wears fits the body that she got from the %s', async (side, build, other) => {
  const { level, player, leave } = await visitLevel(DAUGHTER);
  const child = level as unknown as SwipeWallLevelBase;
  for (let step = 1; step <= 7; step++) {
    await player.until(() => player.sees('wall'), 'no panel comes');
    await player.swipe('HSlideRole', step === 2 ? side : 'left');
    await player.until(() => !player.sees('wall'), 'the panel does not land');
  }
  const worn = ['kuzi', 's7_1_0'].flatMap(slot => [build, other].map(cut => wears(child, 'nvhai', `${slot}_${cut}`)));
  expect(worn).toEqual([true, false, true, false]); // the trousers that she had, and the uniform that came later
  leave();
});

test('whoever pulls her father to her mother has chosen neither of them', async () => {
  const { level, player, leave } = await visitLevel(DAUGHTER);
  const child = level as unknown as SwipeWallLevelBase;
  for (let step = 1; step < 10; step++) await take(player, 'left');
  await player.until(() => player.sees('wall'), 'no panel comes');
  await player.slide([-300, -300], [300, -300]);
  expect(child._roleSeat).toBe(0);
  await player.slide([0, -300], [300, -300]);
  expect(child._roleSeat).toBe(2);
  leave();
});

const ROBOT = 30214;

test('the robot goes to the part that is tapped, and no tip speaks of a panel that has landed', async () => {
  const { level, player, leave } = await visitLevel(ROBOT);
  const robot = level as unknown as SwipeWallLevelBase;
  await player.until(() => player.sees('wall'), 'no panel comes');
  expect(robot.func_getTips()).toContain('神经大脑');
  await player.tap('item2');
  await player.until(() => robot.state === 'checkWin', 'the panel does not land');
  expect([robot.func_getTips(), isSpoilt(robot)]).toEqual(['右滑角色：脑机接口', false]);
  leave();
});
