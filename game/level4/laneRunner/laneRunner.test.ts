import { expect, test } from 'vitest';
import type { Player } from '../../../player/player.ts';
import { visitLevel } from '../../../player/trial.ts';
import type { LaneRunnerLevelBase } from './LaneRunnerLevelBase.ts';

const CHASE = 29039;
const wallComes = (player: Player) => player.until(() => player.sees('wall'), 'no wall comes');

test('the road has no gap, however long a frame takes', async () => {
  const { level, player, leave } = await visitLevel(CHASE);
  const runner = level as unknown as LaneRunnerLevelBase;
  await wallComes(player);
  for (const seconds of [0.016, 0.9, 1.4, 0.3]) {
    runner.onLevelUpdate(seconds);
    expect(Math.abs(runner.named('bg1').y - runner.named('bg2').y)).toBeCloseTo(-runner._movingRange);
  }
  leave();
});

test('a revive takes back what was counted since the mistake', async () => {
  const { player, leave } = await visitLevel(CHASE);
  await wallComes(player);
  await player.revive(); // he stayed in the middle all the time
  expect(player.reads('blockNum')).toBe('20/100');
  leave();
});
