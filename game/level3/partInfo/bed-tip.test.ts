import { expect, test } from 'vitest';
import { visitLevel } from '../../../player/trial.ts';
import type Level29038 from './Level-29038.ts';

test('where sleepers lie in each other’s places, the tip lets one of them get up', async () => {
  const { level, player, leave } = await visitLevel(29038);
  const tip = () => (level as Level29038).func_getTips();
  await player.drag('ren12', 'wei10');
  await player.drag('ren10', 'wei12');
  for (const id of [1, 2, 3, 4, 5, 7, 8, 9, 11]) {
    await player.wait(1); // the shelf closes up
    await player.drag(`ren${id}`, `wei${id}`);
  }
  expect(tip()).toBe('拖动大姨下炕');
  await player.drag('shui10', 'shelfCards');
  expect(tip()).toBe('拖动舅舅到炕上');
  leave();
});
