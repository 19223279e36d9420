import { expect, test } from 'vitest';
import { visitLevel } from '../../../player/trial.ts';

test('the golden bowl needs paint, a verdict comes before the next test, and one mistake loses in the end', async () => {
  const { player, leave } = await visitLevel(29882);
  await player.drag('propBox_1', 'mainNode');
  await player.drag('propBox_2', 'mainNode'); // the first pair has not been judged
  await player.wait(1);
  expect(player.sees('propBox_2')).toBe(true);
  await player.tap('choose2');
  await player.swipe('drawerBox', 'down');
  await player.drag('moveBox_8', 'mainNode');
  await player.wait(1);
  expect([player.sees('moveBox_8'), player.sees('propBox_8')]).toEqual([true, false]);
  await player.drag('moveBox_8', 'propBox_10');
  for (const test of [8, 2, 3, 6, 7, 9]) {
    await player.drag(`propBox_${test}`, 'mainNode');
    await player.tap('choose1');
  }
  await player.drag('moveBox_5', 'handNode2');
  await player.tap('choose1');
  await player.doubleTap('douleBox_4');
  await player.tap('choose1');
  expect(await player.outcome()).toBe('offered a revive');
  leave();
});
