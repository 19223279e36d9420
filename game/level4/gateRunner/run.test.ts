/*
 * Checks the rules of the run: first how a value picks a look, then, by playing real levels
 * through a player, what catching, choosing and gestures lead to. A test opens its level by id,
 * drives it with `runs(walls(n))` or with single gestures, waits for a condition such as the wall
 * being in sight, and then reads the state of the level itself. Casts reach members that the
 * level's type doesn't offer, and spies have to be set before the run so that they record all of
 * it. Tests that open a level end with `leave`.
 */
import { expect, test, vi } from 'vitest';
import { stage } from '../../../engine/stage.ts';
import type { Player } from '../../../player/player.ts';
import { visitLevel } from '../../../player/trial.ts';
import { AUDIO_URL } from '../../common/LevelConstant.ts';
import type { GateRunnerLevelBase } from './GateRunnerLevelBase.ts';
import { type Runner, runs, walls } from './run.play.ts';
import { lookAt } from './run.ts';

/**
 * Names and level ids are paired by position, so an entry has to be added or removed in both lists
 * at the same place.
 */
const [TROUSERS, CART, CONTRACT, MIRROR, RESCUE, CHICK, BIRTH, GHOST, SALT] = [
  28692, 28047, 30217, 30284, 28684, 30310, 28880, 27766, 30067,
];

/**
 * The player gets both types: `Runner` lets it be handed to `runs`, and `Player<string>` lets a
 * test name things that `Runner` doesn't list, such as "jiesuan".
 */
async function visit(id: number) {
  const { level, player, leave } = await visitLevel(id);
  return { level: level as unknown as GateRunnerLevelBase, player: player as Player<string> & Runner, leave };
}
/**
 * The flag can be true long before the run is over: a mistake sets it, and the walls keep coming.
 */
const isSpoilt = (level: object) => (level as { isLostInTheEnd: boolean }).isLostInTheEnd;

// A look begins exactly at its value, in either direction: with falling values 789 still gives
// look 0 and 788 gives look 1. A value that hasn't reached the first threshold, like -4 where the
// looks begin at 0, still gets look 0.
test.each([
  [789, [888, 788, 638], 0],
  [788, [888, 788, 638], 1],
  [500, [888, 788, 638], 2],
  [-4, [0, 12, 24], 0],
  [11, [0, 12, 24], 0],
  [12, [0, 12, 24], 1],
])('at %i of %j he has look %i', (value, values, look) => {
  const isRising = values[1]! > values[0]!;
  expect(
    lookAt(
      values.map(at => ({ at })),
      value,
      isRising,
    ),
  ).toBe(look);
});

test('one milk tea keeps the value from its goal, and nothing else does', async () => {
  // `greedyAt` counts from 0, so here the runner takes the bad things before the first wall and
  // plays the rest as usual.
  for (const [greedyAt, ends] of [
    [undefined, 220],
    [0, 250], // two cucumbers less, and a milk tea
  ] as const) {
    const { level, player, leave } = await visit(TROUSERS);
    await runs(walls(7), greedyAt === undefined ? {} : { greedyAt })(player);
    await player.until(() => player.sees('jiesuan') || player.sees('kaichang2'), 'the run does not end');
    expect(level._curValue).toBe(ends);
    leave();
  }
});

// Keys of lines are made in `runScene` as step and thing taken, where 1 is the right one; a stage
// in which something falls counts as two steps, so the fifth wall is step 10. The filter keeps
// just the lines of the ending, so the second row also proves that "short" replaces "10_1" and
// isn't added to it.
test.each([
  [undefined, ['10_1', 'won']],
  [2, ['short', 'lost']],
])('greedy at wall %s, she hears %j in the end', async (greedyAt, ends) => {
  const { level, player, leave } = await visit(MIRROR);
  const tell = vi.spyOn(level as unknown as { tell(...lines: string[]): Promise<void> }, 'tell');
  await runs(walls(5), greedyAt === undefined ? {} : { greedyAt })(player);
  await player.until(() => player.isOver, 'the run does not end');
  const heard = tell.mock.calls.flat().filter(line => /^(10_|short|won$|lost$)/.test(line));
  expect(heard).toEqual(ends);
  leave();
});

// The second wall is passed with "item2" on purpose, and the last with "open", which makes the
// gesture but takes no card afterwards.
test('what falls already when the chick grows taller still reaches it', async () => {
  const { level, player, leave } = await visit(CHICK);
  const missed = vi.spyOn(level as unknown as { missItem(): void }, 'missItem');
  await runs(['item1', 'item2', 'item1', 'item1', 'item1', 'open'])(player);
  expect(missed).not.toHaveBeenCalled();
  leave();
});

// With a box this wide, steering away no longer helps: the good things are caught, and the bad
// ones with them. One wall is enough, as the flag is read right after it.
test('whoever catches a bad thing has lost in the end, although he misses no good one', async () => {
  const { level, player, leave } = await visit(SALT);
  await player.tap('moveRole');
  level.named('box').width = 2000; // on all lanes
  await runs(walls(1))(player);
  expect(isSpoilt(level)).toBe(true);
  leave();
});

// After the tap nothing steers the runner, so he chooses neither card. The two waits let a wall go
// out of sight and the next one come, so that step and value are read after the mistake has
// counted.
test('whoever takes nothing has made a mistake, and the run goes on', async () => {
  const { level, player, leave } = await visit(CART);
  await player.tap('moveRole');
  await player.until(() => !player.sees('wall'), 'the wall does not arrive');
  await player.until(() => player.sees('wall'), 'no wall comes');
  expect([level.curStep, level._curValue]).toEqual([2, 20]);
  leave();
});

// `furthest` keeps the leftmost place during the drag, because a runner who springs back to 0 no
// longer shows that he ever followed the finger. The slide then goes 400 to the left, beginning
// away from him: from about -300 that would lead to -700, but the edge holds him at -375.
test.each([
  ['is back in the middle when he is let go, where his place has to be held', RESCUE, 0],
  ['stays where he is let go, and goes no further than the road', MIRROR, -375],
])('the runner %s', async (_, id, end) => {
  const { level, player, leave } = await visit(id);
  const { role } = Object.fromEntries((level as unknown as { dict: Map<string, { x: number }> }).dict);
  await player.tap('moveRole');
  let furthest = 0;
  await player.drag('moveRole', [-300, -300], () => {
    furthest = Math.min(furthest, role!.x);
    return furthest <= -290;
  });
  await player.slide([200, -300], [-200, -300]);
  expect([furthest <= -290, role!.x]).toEqual([true, end]);
  leave();
});

// He is put 20 from the middle, on the side of the card wherever that is. The same distance gives
// 1, the right thing, under "item1", but 3, neither of them, under "item2".
test('a runner below the rim of a card takes it only if it is right', async () => {
  const { level, player, leave } = await visit(SALT);
  await player.tap('moveRole');
  await player.until(() => player.sees('wall'), 'no wall comes');
  const { taken } = level as unknown as { taken(): number };
  const under = (card: string) => {
    level.named('role').x = 20 * Math.sign(level.named(card).x);
    return taken.call(level);
  };
  expect([under('item1'), under('item2')]).toEqual([1, 3]);
  leave();
});

// The first drag pulls the card down to the middle and must leave the runner at 0; the swipe to
// the left must then take him beyond -100.
test('a swipe across a card leads the runner, and a card that is pulled down does not', async () => {
  const { level, player, leave } = await visit(SALT);
  await player.tap('moveRole');
  await player.until(() => player.sees('wall'), 'no wall comes');
  const role = level.named('role');
  await player.drag('item1', [0, -310]);
  const before = role.x;
  await player.swipe('item1', 'left');
  expect([before, role.x < -100]).toEqual([0, true]);
  leave();
});

// The tool is dragged onto the runner straight after the start, without waiting for a wall. It
// must still be in sight afterwards, with the value below 100.
test('a contract that comes too early flies home', async () => {
  const { level, player, leave } = await visit(CONTRACT);
  await player.tap('moveRole');
  await player.drag('moveTool', 'role');
  expect([player.sees('moveTool'), level._curValue < 100]).toEqual([true, true]);
  leave();
});

// `runs` stops after four walls, so nobody steers towards what falls before the fifth, and the
// value can only be given a lower limit. The pause between the two swipes is the slowness being
// tested; `open` makes them without one.
test('a wall with two doors to slide away waits for whoever is slow at it', async () => {
  const { level, player, leave } = await visit(BIRTH);
  await runs(walls(4))(player);
  await player.until(() => player.sees('wall'), 'no wall comes');
  await player.swipe('LSlideWall', 'left');
  await player.wait(2.5);
  await player.swipe('RSlideWall', 'right');
  await player.until(() => !player.sees('wall'), 'the wall does not arrive');
  expect(level._curValue).toBeGreaterThanOrEqual(88); // whatever he missed on the way
  leave();
});

// `worldMiddle` is measured from the corner of the stage and `slide` from its middle, hence the
// subtraction of half the size. A slide that ends where it began is a tap. The half second gives
// "item0" time to appear if the tap had wrongly brought it out.
test('a tap on a card brings nothing else out', async () => {
  const { level, player, leave } = await visit(29346);
  await player.until(() => level.takesTouches && level.named('item1').worldMiddle.x < 600, 'no wall comes');
  const { x, y } = level.named('item1').worldMiddle;
  const card = [x - stage.width / 2, y - stage.height / 2] as const;
  await player.slide(card, card);
  await player.wait(0.5);
  expect([player.sees('item0'), player.sees('item1')]).toEqual([false, true]);
  leave();
});

// `heard` empties the list of calls as it reads them, so each result holds the sounds since the
// last reading, without clicks; the bare call drops what came before the first choice. `wall`
// remembers the step and waits for a higher one, so that the choice has been judged. Without a
// swipe the second wall spoils the run, which shows that the first choice isn't kept, and the flag
// stays true at the third.
test('after each wall he has to choose again, and only a good choice makes him sprint', async () => {
  const { level, player, leave } = await visit(GHOST);
  const plays = vi.spyOn(level, 'playRemoteSound');
  const heard = () => plays.mock.calls.splice(0).flatMap(([path]) => (path === AUDIO_URL.CLICK ? [] : [path]));
  const wall = async () => {
    const { curStep } = level;
    await player.until(() => level.curStep > curStep, 'no other wall comes');
    return [isSpoilt(level), heard()];
  };
  await player.until(() => player.sees('wall'), 'no wall comes');
  heard();
  await player.swipe('HSlideRole', 'up');
  expect(await wall()).toEqual([false, [AUDIO_URL.SMOKE, AUDIO_URL.RIGHT]]);
  expect(await wall()).toEqual([true, []]); // he passes between the two
  await player.swipe('HSlideRole', 'down');
  expect(await wall()).toEqual([true, [AUDIO_URL.SMOKE]]);
  leave();
});
