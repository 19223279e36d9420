import { expect, test } from 'vitest';
import { playThrough } from '../../../player/play.ts';
import type { Player } from '../../../player/player.ts';
import { visitLevel } from '../../../player/trial.ts';

const ZOO = 25611;
const SUITORS = 25693;
/** A shark waits right above the money. */
const BOAT = 24991;

test('spots that are shut or done take nothing, and a tool serves only where it can be used', async () => {
  const play = async (player: Player) => {
    await player.drag('gold7', 'area_7'); // behind the door
    await player.drag('futouDrag', 'shengzi'); // nobody is tied there yet
    await player.drag('gold1', 'area_1');
    await player.drag('gold2', 'new_1');
    await player.wait(1);
    expect(['gold7', 'gold2', 'futouDrag', 'shengzi'].map(thing => player.sees(thing))).toEqual([
      true,
      true,
      true,
      true,
    ]);
    await player.doubleTap('menguan');
    await player.drag('futouDrag', 'futouTarget2');
    for (const spot of [2, 3, 4, 5, 6, 7, 8, 9, 10, 11]) await player.drag(`gold${spot}`, `area_${spot}`);
    await player.drag('futouDrag', 'futouTarget1');
  };
  expect((await playThrough(ZOO, 'refused', play)).problem).toBeUndefined();
});

test.each([
  [ZOO, 'gold1', 40, 110],
  [BOAT, 'gold4', 80, 130],
])('in %i, what is only pushed in the tray is not yet given to the spot above it', async (level, thing, push, pull) => {
  const { player, leave } = await visitLevel(level);
  await player.until(() => player.sees(thing), 'there is no tray');
  const [bag] = player.looksAt('gold').filter(({ name }) => name === thing);
  for (const [by, isLeft] of [
    [push, true],
    [pull, false],
  ] as const) {
    await player.slide([bag!.x, bag!.y], [bag!.x, bag!.y + by]);
    await player.wait(1);
    expect(player.sees(thing)).toBe(isLeft);
  }
  leave();
});

test('whoever takes the poor suitor at once can only lose', async () => {
  const play = async (player: Player) => {
    await player.tap('anniu1');
    for (const spot of [12, 13, 14, 15, 16]) await player.drag(`gold${spot - 11}`, `area_${spot}`);
  };
  expect((await playThrough(SUITORS, 'lose', play)).problem).toBeUndefined();
});
