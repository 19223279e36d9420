import { expect, test } from 'vitest';
import { playThrough } from '../../../player/play.ts';
import type { Player } from '../../../player/player.ts';

const [EAR, CAMP] = [26791, 27181];
const use = async (player: Player, ...parts: number[]) => {
  for (const part of parts) await player.drag(`item${part}`, `area_${part}`);
};

test.each([
  ['a tool before the one that must come first', [5]],
  ['a part without the one that it needs', [1, 7]],
  ['the last part while another is open', [1, 10, 11]],
])('%s loses the level', async (_what, parts) => {
  const play = (player: Player) => use(player, ...parts);
  expect((await playThrough(EAR, 'lose', play)).problem).toBeUndefined();
});

test('what is refused costs nothing: in another place, or before its time', async () => {
  const play = async (player: Player) => {
    await use(player, 1, 3);
    await player.drag('item2', 'area_4');
    await player.wait(1);
    expect(['item2', 'item3'].map(card => player.sees(card))).toEqual([true, true]);
    await use(player, 2, 3, 4, 5, 6, 7, 8, 9, 10, 11);
  };
  expect((await playThrough(EAR, 'refused', play)).problem).toBeUndefined();
});

test.each([
  ['item10', 'item11'],
  ['item11', 'item10'],
] as const)('%s on %s makes a third thing', async (one, other) => {
  const play = async (player: Player) => {
    await player.drag(one, other);
    await player.wait(1);
    expect(['item10', 'item11', 'item12'].map(card => player.sees(card))).toEqual([false, false, true]);
    await use(player, 1, 2, 3, 4, 5, 6, 7, 8, 9, 12, 13, 14, 15);
  };
  expect((await playThrough(CAMP, 'mixed', play)).problem).toBeUndefined();
});
