import { expect, test } from 'vitest';
import { playThrough } from '../../../player/play.ts';
import type { Player } from '../../../player/player.ts';
import { visitLevel } from '../../../player/trial.ts';
import { switches } from '../../common/switches.ts';
import { choosing, take, type Way } from '../../level/flyingPanel/flyingPanel.play.ts';
import type { SwipeWallLevelBase } from '../../stagecraft/SwipeWallLevelBase.ts';
import { swapping } from './pairStory.play.ts';

const REUNION = 27562;
const HUSBAND = 27524;
const RIGHT_SIDES = ['right', 'right', 'left', 'left', 'left', 'right'] as const;
const gone = (player: Player) => player.until(() => !player.sees('wall'), 'the wall does not come');

test('a tap on the light between two things takes neither of them away', async () => {
  const { player, leave } = await visitLevel(27818);
  for (const side of ['right', 'left', 'right'] as const) await take(player, side);
  await player.until(() => player.sees('glimmer'), 'no light comes');
  const { x, y } = player.looksAt('wall').find(({ name }) => name === 'glimmer')!;
  await player.slide([x, y], [x, y]);
  await player.wait(0.5);
  expect([player.sees('item1'), player.sees('item2')]).toEqual([true, true]);
  leave();
});

test('half of a wall slid away settles nothing, and the revive brings that wall again', async () => {
  const play = async (player: Player) => {
    switches.isBrowser = false;
    for (const side of RIGHT_SIDES) {
      await player.swipe('HSlideRole', side);
      await gone(player);
    }
    await player.swipe('LSlideWall', 'left');
    await gone(player);
    await player.revive();
    expect([player.reads('item1'), player.sees('item1')]).toEqual(['共享单车卡', true]);
    await player.swipe('LSlideWall', 'left');
    await player.swipe('RSlideWall', 'right');
    await gone(player);
    for (const side of ['left', 'right'] as const) {
      await player.swipe('HSlideRole', side);
      await gone(player);
    }
    await player.swipe('LSlideWall2', 'left');
  };
  expect((await playThrough(REUNION, 'lose', play)).problem).toBeUndefined();
});

test('whoever pulls a half away tears the seam as well, and the first wall waits for him', async () => {
  const play = async (player: Player) => {
    await player.until(() => player.sees('wall'), 'no wall comes');
    await player.wait(6); // it would have come by now
    for (const side of ['left', 'right', 'left', 'left', 'right', 'right', 'left'] as const) await take(player, side);
    await player.swipe('RSlideWall', 'right');
    await gone(player);
    await take(player, 'merge');
  };
  expect((await playThrough(HUSBAND, 'win', play)).problem).toBeUndefined();
});

test('a swipe across the wall steers, whichever of the two things lies under the finger', async () => {
  const { level, player, leave } = await visitLevel(HUSBAND);
  await player.until(() => player.sees('wall'), 'no wall comes');
  for (const [side, seat] of [
    ['left', 1],
    ['right', 2],
  ] as const) {
    await player.swipe('item2', side);
    await player.wait(0.5);
    expect((level as unknown as SwipeWallLevelBase)._roleSeat).toBe(seat);
  }
  leave();
});

test.each([
  [REUNION, 'left'],
  [HUSBAND, 'right'],
] as const)('outside a browser the verdict on %s follows the first mistake', async (id, side) => {
  const play = async (player: Player) => {
    switches.isBrowser = false;
    await player.swipe('HSlideRole', side);
  };
  expect((await playThrough(id, 'lose', play)).problem).toBeUndefined();
});

test('nobody says that all walls have come when the first mistake ends it', async () => {
  const GHOSTS = 27944;
  const play = async (player: Player) => {
    switches.isBrowser = false;
    await take(player, 'left');
  };
  const { problem, heard } = await playThrough(GHOSTS, 'lose', play);
  expect([problem, heard?.has('over'), heard?.has('lost')]).toEqual([undefined, false, true]);
});

const HOT_WOMAN = 27566;
const DUELLIST = 28385;
const COLD_WOMAN = 30112;
const HERS: readonly Way[] = ['right', 'right', 'left', 'right', 'left', 'right', 'left', 'right', 'merge', 'right'];
const MERGED = ['left', 'right', 'left', 'right', 'left', 'right', 'right'] as const;

test.each([
  ['a third thing that is only brought out', HOT_WOMAN, choosing([...HERS, 'double']).win],
  ['a tool that stays in its place', DUELLIST, choosing(Array<Way>(7).fill('first')).win],
  ['two things made one, for the wrong one of two people', COLD_WOMAN, swapping([...MERGED, 'onto, right']).win],
])('%s loses', async (_what, id, play) => {
  expect((await playThrough(id, 'lose', play as (player: Player) => Promise<void>)).problem).toBeUndefined();
});

test('whoever stands still after the first wall takes what comes there', async () => {
  const play = async (player: Player) => {
    await take(player, 'right');
    for (let wall = 2; wall <= HERS.length + 1; wall++) {
      await player.until(() => player.sees('wall'), 'the wall waits');
      await gone(player);
    }
  };
  expect((await playThrough(HOT_WOMAN, 'lose', play)).problem).toBeUndefined();
});
