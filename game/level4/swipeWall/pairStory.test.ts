import { expect, test } from 'vitest';
import { Skeleton } from '../../../engine/skeleton.ts';
import { visitLevel } from '../../../player/trial.ts';
import type { PairStoryLevel } from './PairStoryLevel.ts';

const LADY_AND_MAID = 27851;

test('hair and clothes stay, and what is held or put on is gone with the next thing', async () => {
  const { level, player, leave } = await visitLevel(LADY_AND_MAID);
  const first = (level as unknown as PairStoryLevel).named('nv1').get(Skeleton)!;
  const has = (slot: string) => first.slotAlpha(slot) === 1;
  for (const swaps of [false, true, false]) {
    await player.until(() => player.sees('wall'), 'no wall comes');
    if (swaps) await player.swipe('HSlideRole', 'left');
    await player.until(() => !player.sees('wall'), 'the wall does not arrive');
  }
  expect(['s1_1_0', 's2_2_0', 's3_2a_0'].map(has)).toEqual([true, false, true]); // hair, soot, dress
  leave();
});
