import { expect, test } from 'vitest';
import { playThrough } from '../../../player/play.ts';
import type { Player } from '../../../player/player.ts';

const DATE = 26428;
const prepare = async (player: Player) => {
  await player.tap('click2');
  await player.swipe('USlide1', 'up');
  await player.tap('slot3');
  await player.tap('slot2');
};
const lashesToFace = async (player: Player) => {
  await player.drag('move3', 'slot1');
  for (const slot of ['slot4', 'slot2', 'slot1']) await player.tap(slot);
};

test('things of the scene dropped before their step fly home and can still be used', async () => {
  const play = async (player: Player) => {
    await prepare(player);
    await player.drag('move3', 'slot1');
    await player.drag('move22', 'area22');
    await player.drag('slot2', 'slot1');
    await player.tap('slot4');
    await lashesToFace(player);
    await player.drag('move22', 'area22');
    await player.tap('slot2');
  };
  expect((await playThrough(DATE, 'win', play)).problem).toBeUndefined();
});

test('white strips on unbrushed teeth are a mistake, and the revive comes back to the brush', async () => {
  const play = async (player: Player) => {
    await prepare(player);
    await player.drag('slot1', 'slot2');
    await player.tap('slot4');
    await lashesToFace(player);
    await player.tap('slot2');
    await player.revive();
    await player.drag('move22', 'area22');
    await player.tap('slot2');
  };
  expect((await playThrough(DATE, 'lose', play)).problem).toBeUndefined();
});
