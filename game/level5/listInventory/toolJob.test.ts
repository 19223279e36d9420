import { expect, test } from 'vitest';
import { playThrough } from '../../../player/play.ts';
import type { Player } from '../../../player/player.ts';

const NAILS = 26931;
const MILK_TEA = 31771;
const PALACE_KITCHEN = 28202;
const BISCUITS = 29032;

test('a tool goes back as long as it is wanted, and two things are put together either way', async () => {
  const play = async (player: Player) => {
    const use = async (...tools: string[]) => {
      for (const tool of tools) await player.drag(tool, 'hand');
    };
    await player.drag('alcohol', 'cotton');
    expect(['alcohol', 'cotton', 'swab'].map(name => player.sees(name))).toEqual([false, false, true]);
    await use('rag', 'clippers');
    await player.wait(2);
    expect(['rag', 'clippers'].map(name => player.sees(name))).toEqual([false, true]);
    throw new Error('seen enough');
  };
  expect((await playThrough(NAILS, 'win', play)).problem).toBe('seen enough');
});

test('a thing of the scene dropped in vain costs a try, one off the shelves does not', async () => {
  const play = async (player: Player) => {
    await player.drag('ice', 'cowArea');
    expect(player.reads('remainLbl')).toBe('15');
    await player.drag('hay', 'cowArea');
    expect(player.reads('remainLbl')).toBe('14');
    throw new Error('seen enough');
  };
  expect((await playThrough(MILK_TEA, 'win', play)).problem).toBe('seen enough');
});

test('a thing that is put back on its shelf costs nothing, one for somebody else does', async () => {
  const play = async (player: Player) => {
    await player.swipe('duck', 'up', 60);
    expect(player.reads('remainLbl')).toBe('3');
    await player.drag('duck', 'item_6');
    expect(player.reads('remainLbl')).toBe('2');
    throw new Error('seen enough');
  };
  expect((await playThrough(PALACE_KITCHEN, 'win', play)).problem).toBe('seen enough');
});

test('a trap loses at once, however many tries are left', async () => {
  const play = async (player: Player) => {
    await player.drag('whistle', 'dogArea');
    expect(await player.outcome()).toBe('offered a revive');
    await player.revive();
    expect(player.reads('remainLbl')).toBe('5');
    throw new Error('seen enough');
  };
  expect((await playThrough(BISCUITS, 'win', play)).problem).toBe('seen enough');
});
