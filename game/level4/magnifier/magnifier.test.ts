/*
 * Plays one level until somebody answers a pick made after only the left one was looked at, and
 * stops there.
 */
import { expect, test } from 'vitest';
import { playThrough } from '../../../player/play.ts';
import type { Player } from '../../../player/player.ts';
import { look } from './underGlass.play.ts';

test('who is picked before both have been looked at was the wrong one', async () => {
  const play = async (player: Player) => {
    await look(player, 'area1_left');
    await player.tap('choose1');
    await player.until(() => player.reads('talk2') === '皇上，您再照仔细点', 'she is content');
    // Ends the run on purpose, and comes back as its problem.
    throw new Error('heard enough');
  };
  expect((await playThrough(28651, 'lose', play)).problem).toBe('heard enough');
});
