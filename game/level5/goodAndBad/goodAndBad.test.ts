import { expect, test } from 'vitest';
import { playThrough } from '../../../player/play.ts';
import type { Player } from '../../../player/player.ts';

const DRUMSTICKS = 29526;

test('somebody found good turns bad with the clue, and is counted once', async () => {
  const play = async (player: Player) => {
    const sort = async (button: string, ...people: number[]) => {
      await player.tap(button);
      for (const id of people) {
        await player.tap(`card${id}`);
        await player.wait(1);
      }
    };
    await sort('btn1', 5, 2);
    await player.doubleTap('card2'); // no clue yet
    await sort('btn2', 4);
    for (const card of ['card4', 'card4', 'card2', 'card2']) {
      await player.doubleTap(card);
      await player.wait(1);
    }
    expect([player.reads('badNum'), player.reads('lblCount')]).toEqual(['坏人2/6', '翻牌3/10']);
    await sort('btn2', 7, 8, 9, 12);
  };
  expect((await playThrough(DRUMSTICKS, 'turned', play)).problem).toBeUndefined();
});
