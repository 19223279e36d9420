import { expect, test } from 'vitest';
import { playThrough } from '../../../player/play.ts';
import type { Player } from '../../../player/player.ts';

const NAILS = 26931;
const MILK_TEA = 31771;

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
