import { expect, test } from 'vitest';
import { Skeleton } from '../../../engine/skeleton.ts';
import { visitLevel } from '../../../player/trial.ts';
import type { ZovivLevelBase } from '../../stagecraft/ZovivLevelBase.ts';

test('after a revive nobody goes on with what he did while a line was said', async () => {
  const { player, level, leave } = await visitLevel(29553);
  const act = () => (level as ZovivLevelBase).named('mainSk').get(Skeleton)!.current!.name;
  await player.swipe('backpackBox', 'up');
  await player.drag('chocolateBox', 'mainNode');
  await player.wait(0.5);
  expect(act()).toBe('while_3');
  await player.drag('pumpBox', 'electricalMachineryNode'); // a trap, while he still chews
  await player.revive();
  await player.wait(1);
  expect(act()).toBe('animation');
  leave();
});
