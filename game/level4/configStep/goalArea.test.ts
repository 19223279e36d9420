import { expect, test } from 'vitest';
import { playThrough } from '../../../player/play.ts';
import type { Player } from '../../../player/player.ts';

const CLASSROOM = 28686;
const sees = (player: Player, ...things: string[]) => things.map(thing => player.sees(thing));

test('areas take only what they are for, and follow-up areas only once they are open', async () => {
  const play = async (player: Player) => {
    for (const area of [5, 1]) await player.drag(`gold${area}`, `area_${area}`);
    await player.drag('new_5', 'area_10'); // she still sleeps
    await player.wait(1);
    expect(sees(player, 'new_5', 'area_10')).toEqual([true, false]);
    await player.drag('gold9', 'area_9');
    await player.drag('gold2', 'area_10'); // a glove is no skipping rope
    await player.drag('quantao', 'area_10');
    await player.wait(1);
    expect(sees(player, 'gold2', 'quantao', 'area_10')).toEqual([true, true, true]);
    await player.drag('new_5', 'area_10');
    await player.drag('quantao', 'area_11');
    for (const [i, area] of [2, 3, 4, 6, 7, 8, 12].entries()) {
      await player.drag(['gold2', 'gold3', 'gold4', 'gold6', 'gold7', 'gold8', 'gold10'][i]!, `area_${area}`);
    }
  };
  expect((await playThrough(CLASSROOM, 'refused', play)).problem).toBeUndefined();
});
