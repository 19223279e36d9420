import { expect, test } from 'vitest';
import { playThrough } from '../../../player/play.ts';
import type { Player } from '../../../player/player.ts';

test('nobody can be picked before both have been looked at', async () => {
  const seen: boolean[] = [];
  const play = async (player: Player) => {
    for (const side of ['left', 'right']) {
      await player.drag('viewNode', `area1_${side}`);
      await player.wait(0.5);
      seen.push(player.sees('choose1'));
    }
    throw new Error('seen enough');
  };
  expect((await playThrough(28651, 'win', play)).problem).toBe('seen enough');
  expect(seen).toEqual([false, true]);
});
