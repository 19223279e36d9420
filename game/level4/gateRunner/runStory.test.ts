import { expect, test } from 'vitest';
import type { Player } from '../../../player/player.ts';
import { visitLevel } from '../../../player/trial.ts';
import type { RunLevelBase } from './RunLevelBase.ts';
import type { RunStoryLevel } from './RunStoryLevel.ts';
import { type Choice, runs } from './runs.play.ts';

const SALTED_FISH = 30067;
const TROUSERS = 28692;
const CART = 28047;
const CINEMA = 29906;
const wallComes = (player: Player) => player.until(() => player.sees('wall'), 'no wall comes');
const wallGoes = (player: Player) => player.until(() => !player.sees('wall'), 'the wall does not arrive');

test.each([
  [CART, 'has made a mistake, and the run goes on', 2, true],
  [CINEMA, 'meets the same wall again', 2, false],
] as const)('whoever takes nothing in %s %s', async (id, _, step, isLost) => {
  const { level, player, leave } = await visitLevel(id);
  const runner = level as unknown as RunStoryLevel;
  await wallComes(player);
  await player.drag('moveRole', [0, -300]);
  await wallGoes(player);
  await wallComes(player);
  expect([runner._curStep, (runner as unknown as { isLostInTheEnd: boolean }).isLostInTheEnd]).toEqual([step, isLost]);
  leave();
});

test('before the last wall the value gets as far as that wall needs, and no further', async () => {
  const { level, leave } = await visitLevel(SALTED_FISH);
  const runner = level as unknown as RunStoryLevel & { updateValue(delta: number): void };
  const { from, needs } = (runner as unknown as { story: { from: number; needs: number } }).story;
  runner.updateValue(-9999);
  expect(runner._curValue).toBe(needs);
  runner.updateValue(9999);
  expect(runner._curValue).toBe(from);
  leave();
});

test('where nothing is forgiven, one milk tea keeps the value from its goal, and nothing else does', async () => {
  const walls = Array<Choice>(7).fill('item1');
  for (const [greedyAt, ends] of [
    [undefined, 220],
    [0, 250], // two cucumbers less, and a milk tea
  ] as const) {
    const { level, player, leave } = await visitLevel(TROUSERS);
    await runs(walls, greedyAt === undefined ? {} : { greedyAt })(player as never);
    await player.until(() => player.sees('jiesuan') || player.sees('kaichang2'), 'the run does not end');
    expect((level as unknown as RunLevelBase)._curValue).toBe(ends);
    leave();
  }
});
