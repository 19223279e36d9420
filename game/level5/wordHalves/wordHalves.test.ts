import { expect, test } from 'vitest';
import { playThrough } from '../../../player/play.ts';
import type { Player } from '../../../player/player.ts';

test.each([23359, 23439, 24920, 25706])('%i: no word joins by itself at the first touch', async level => {
  let joined: number[] | undefined;
  const play = async (player: Player) => {
    await player.tap('left1');
    joined = Array.from({ length: 20 }, (_, i) => i + 1).filter(id => player.sees(`${id}`));
    throw new Error('seen enough');
  };
  expect((await playThrough(level, 'win', play)).problem).toBe('seen enough');
  expect(joined).toEqual([]);
});
