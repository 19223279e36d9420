import { expect, test } from 'vitest';
import { playThrough } from '../../../player/play.ts';
import type { Player } from '../../../player/player.ts';
import { levelEvents } from '../../common/levelEvents.ts';

const PALACE = 28651;
const BUBBLES = { left: 'talk2', right: 'talk3' } as const;

async function isReal(player: Player, step: number, side: 'left' | 'right') {
  await player.drag('viewNode', `area${step}_${side}`);
  await player.tap('viewNode');
  await player.wait(0.5);
  return player.reads(BUBBLES[side]).includes('臣妾');
}

test('who judges before both have been looked at is wrong, even with the right pick', async () => {
  const told: string[] = [];
  const listener = {};
  const play = async (player: Player) => {
    levelEvents.on('level_setFailTips', text => void told.push(text), listener);
    const isLeft = await isReal(player, 1, 'left');
    await player.tap(isLeft ? 'choose1' : 'choose2');
    await player.until(() => told.length > 0, 'nothing was wrong');
    levelEvents.off('level_setFailTips', undefined, listener);
    throw new Error('seen enough');
  };
  expect((await playThrough(PALACE, 'win', play)).problem).toBe('seen enough');
  expect(told[0]).toContain('吃鸡腿');
});
