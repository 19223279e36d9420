import { expect, test } from 'vitest';
import { playThrough } from '../../../player/play.ts';
import type { Player } from '../../../player/player.ts';
import { switches } from '../../common/switches.ts';

const REUNION = 27562;
const HUSBAND = 27524;
const RIGHT_SIDES = ['right', 'right', 'left', 'left', 'left', 'right'] as const;
const gone = (player: Player) => player.until(() => !player.sees('wall'), 'the wall does not come');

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
