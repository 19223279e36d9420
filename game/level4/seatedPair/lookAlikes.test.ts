import { expect, test } from 'vitest';
import { playThrough } from '../../../player/play.ts';
import type { Player } from '../../../player/player.ts';

test('a verdict comes before the next test, and what tells nobody apart loses in the end', async () => {
  const play = async (player: Player) => {
    await player.drag('test2', 'mainNode');
    await player.drag('test3', 'mainNode'); // the first pair has not been judged
    await player.wait(1);
    expect(player.sees('test3')).toBe(true);
    await player.tap('choose1');
    await player.drag('trap', 'mainNode');
    const others = async () => {
      for (const id of [1, 3, 4, 5, 6, 7, 8, 9]) {
        await player.drag(`test${id}`, 'mainNode');
        await player.tap('choose1');
      }
    };
    await others();
    await player.revive();
    expect([player.sees('trap'), player.sees('mark1'), player.sees('mark2')]).toEqual([false, true, false]);
    await others();
  };
  expect((await playThrough(29593, 'lose', play)).problem).toBeUndefined();
});
