import { expect, test } from 'vitest';
import { playThrough } from '../../../player/play.ts';
import type { Player } from '../../../player/player.ts';

test('a thing counts once, wherever it is tapped, and one at a time', async () => {
  const play = async (player: Player) => {
    const found = () => player.reads('lblCount');
    await player.tap('place1_2');
    await player.tap('place2_1'); // the first card is still on its way
    await player.wait(1);
    expect([found(), player.sees('place1_1'), player.sees('place2_1')]).toEqual(['1/10', false, true]);
    await player.tap('place2_1');
    await player.wait(1);
    expect(found()).toBe('2/10');
    throw new Error('seen enough');
  };
  expect((await playThrough(30806, 'win', play)).problem).toBe('seen enough');
});
