import { expect, test } from 'vitest';
import { tryLevel } from '../../../player/trial.ts';
import scene28706 from './Level-28706.scene.ts';
import scene28822 from './Level-28822.scene.ts';
import Level28822 from './Level-28822.ts';
import { PairTestLevelBase } from './PairTestLevelBase.ts';

test.each([
  ['the guests are asked in any order', scene28822, Level28822, true],
  ['each villain has his turn', scene28706, PairTestLevelBase, false],
])('%s', async (_, scene, Level, isFree) => {
  const { player, leave } = await tryLevel(scene as typeof scene28822, Level as typeof PairTestLevelBase);
  await player.wait(9);
  await player.drag('thing_4', 'both');
  await player.wait(12);
  expect(player.sees('pick_left')).toBe(isFree);
  leave();
});
