import { expect, test } from 'vitest';
import { playThrough } from '../../../player/play.ts';
import type { Player } from '../../../player/player.ts';

test('a miss costs nothing, nobody is found twice, and the basket opens only when its owner is found', async () => {
  const play = async (player: Player) => {
    const found = () => player.reads('lblCount');
    await player.slide([0, 250], [0, 250]);
    await player.tap('girl');
    await player.wait(0.3);
    await player.tap('girl');
    expect(found()).toBe('1/27');
    await player.swipe('gaizishanghua', 'up'); // its owner comes first
    expect([found(), player.sees('gaizishanghua')]).toEqual(['2/27', true]);
    await player.swipe('gaizishanghua', 'up');
    await player.tap('son');
    expect(found()).toBe('3/27');
    throw new Error('seen enough');
  };
  expect((await playThrough(24866, 'win', play)).problem).toBe('seen enough');
});
