import { expect, test } from 'vitest';
import { playThrough } from '../../../player/play.ts';
import type { Player } from '../../../player/player.ts';

test('a verdict comes before the next test, and what tells nobody apart is refused before it costs a heart', async () => {
  const hearts = (player: Player) => player.looksAt('xuetiao1').length;
  const play = async (player: Player) => {
    await player.drag('trap', 'mainNode');
    await player.wait(3);
    expect([player.sees('trap'), hearts(player)]).toEqual([true, 3]);
    await player.drag('test2', 'mainNode');
    await player.drag('test3', 'mainNode'); // the first pair has not been judged
    await player.wait(1);
    expect(player.sees('test3')).toBe(true);
    for (let times = 0; times < 2; times++) await player.tap('choose2'); // an honest one, who is let go again
    await player.tap('choose1');
    await player.drag('trap', 'mainNode');
    await player.revive();
    expect([player.sees('trap'), hearts(player), player.sees('mark1')]).toEqual([false, 3, true]);
    for (const id of [1, 3, 4, 5, 6, 7, 8, 9]) {
      await player.drag(`test${id}`, 'mainNode');
      await player.tap('choose1');
    }
  };
  expect((await playThrough(29593, 'win', play)).problem).toBeUndefined();
});
