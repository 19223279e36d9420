import { expect, test } from 'vitest';
import { playThrough } from '../../../player/play.ts';
import type { Player } from '../../../player/player.ts';

test('a verdict comes before the next test, and the empty bowl ends the golden one and loses at the end', async () => {
  const play = async (player: Player) => {
    await player.drag('prop_1', 'leftNode');
    await player.drag('prop_2', 'leftNode'); // the first pair has not been judged
    await player.wait(1);
    expect(player.sees('prop_2')).toBe(true);
    await player.tap('choose1');
    await player.swipe('drawerBox', 'down');
    await player.drag('moveBox_8', 'leftNode'); // paint is for the bowl
    await player.wait(1);
    expect(player.sees('moveBox_8')).toBe(true);
    await player.drag('prop_10', 'leftNode');
    await player.tap('choose1');
    for (const id of [2, 3, 6, 7, 9]) {
      await player.drag(`prop_${id}`, 'rightNode');
      await player.tap('choose1');
    }
    await player.drag('prop_5', 'handNode');
    await player.tap('choose1');
    await player.doubleTap('old_4');
    await player.tap('choose1');
    await player.revive();
    expect([player.sees('mark1'), player.sees('mark2'), player.sees('prop_10')]).toEqual([true, false, true]);
    throw new Error('seen enough');
  };
  expect((await playThrough(29882, 'lose', play)).problem).toBe('seen enough');
});
