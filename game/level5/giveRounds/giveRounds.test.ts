import { expect, test } from 'vitest';
import { playThrough } from '../../../player/play.ts';
import type { Player } from '../../../player/player.ts';
import { levelEvents } from '../../common/levelEvents.ts';

const RAILS = 28532;
/** d is for the dog on the left, t for the thief on the right. */
const give = async (player: Player, gives: string) => {
  for (const one of gives) await player.swipe('action', one === 'd' ? 'left' : 'right');
};
const problemOf = async (name: 'win' | 'lose', play: (player: Player) => Promise<void>) =>
  (await playThrough(RAILS, name, play)).problem;

test('the lever saves both, though somebody has left with the bandage; a short touch does not move it', async () => {
  const play = async (player: Player) => {
    await give(player, 'dtdtdtdtd');
    await player.hold('cha1', 0.3);
    await player.hold('cha1', 0.7);
  };
  expect(await problemOf('win', play)).toBeUndefined();
});

test('a swipe of no more than 100 gives nothing', async () => {
  const play = async (player: Player) => {
    await player.swipe('action', 'right', 100);
    await player.swipe('action', 'up', 300);
    await give(player, 'dtdtdtdt');
    await player.hold('cha1', 0.7);
  };
  expect(await problemOf('win', play)).toBeUndefined();
});

test('a thing that is brought to somebody is his, however near he sits', async () => {
  const play = async (player: Player) => {
    await player.drag('action', [-83, -181]);
    await player.wait(2);
    expect(player.sees('gift1')).toBe(false);
    throw new Error('seen enough');
  };
  expect((await playThrough(28106, 'win', play)).problem).toBe('seen enough');
});

test('of several mistakes the tip tells of the first', async () => {
  const told: string[] = [];
  const listener = {};
  const play = async (player: Player) => {
    levelEvents.on('level_setFailTips', text => void told.push(text), listener);
    await give(player, 'dttttddt');
    await player.outcome();
    levelEvents.off('level_setFailTips', undefined, listener);
  };
  expect(await problemOf('lose', play)).toBeUndefined();
  expect(told).toEqual(['您已游戏错误，第3轮应该骨头给狗狗']);
});
