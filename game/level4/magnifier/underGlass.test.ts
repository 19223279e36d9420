import { expect, test } from 'vitest';
import { playThrough } from '../../../player/play.ts';
import type { Play, Player } from '../../../player/player.ts';
import { win } from './Level-28924.play.ts';

const SEEN = 'seen enough';

test('what lies deeper waits for what covers it', async () => {
  const play = async (player: Player) => {
    await player.drag('viewNode', 'area112');
    expect(player.sees('area114')).toBe(false); // his coat is still buttoned
    await player.swipe('spot113', 'right');
    expect(player.sees('area114')).toBe(true);
    throw new Error(SEEN);
  };
  expect((await playThrough(28690, 'win', play)).problem).toBe(SEEN);
});

test('the verdict waits where the scene says so', async () => {
  const play = async (player: Player) => {
    await player.drag('viewNode', 'area111');
    await player.wait(1);
    expect(player.sees('choose1')).toBe(false);
    await player.drag('viewNode', 'area121');
    await player.wait(2);
    expect(player.sees('choose1')).toBe(true);
    throw new Error(SEEN);
  };
  expect((await playThrough(28488, 'win', play)).problem).toBe(SEEN);
});

test('a diary on which the glass only rests has not been read', async () => {
  const play = async (player: Player) => {
    await player.drag('viewNode', 'area114');
    await player.wait(2);
    await (win as Play)(player);
  };
  expect((await playThrough(28924, 'win', play)).problem).toBeUndefined();
});

test('whoever looks for more when all has been found is shown the only button', async () => {
  const play = async (player: Player) => {
    for (const area of ['area111', 'area112']) await player.drag('viewNode', area);
    await player.swipe('spot113', 'right');
    await player.drag('viewNode', 'area114');
    for (let i = 0; i < 4; i++) {
      await player.tap('body');
      await player.wait(1);
    }
    await player.tap('choose1');
    throw new Error(SEEN);
  };
  expect((await playThrough(28690, 'win', play)).problem).toBe(SEEN);
});
