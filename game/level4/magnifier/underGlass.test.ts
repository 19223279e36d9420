import { expect, test } from 'vitest';
import { playThrough } from '../../../player/play.ts';
import type { Play, Player } from '../../../player/player.ts';
import { win } from './Level-28924.play.ts';

test('what lies deeper waits for what covers it', async () => {
  const play = async (player: Player) => {
    await player.drag('tool_ting', 'spot112'); // the sheet still hangs over it
    await player.wait(1);
    expect(player.sees('spot112')).toBe(true);
    for (const [step, right] of [1, 2, 2, 1].entries()) {
      const id = step + 1;
      await player.swipe(`spot${id}11`, 'up');
      await player.drag('tool_ting', `spot${id}12`);
      if (id === 3) await player.drag('tool_dianhua', 'spot313');
      await player.tap(`choose${right}`);
    }
  };
  expect((await playThrough(29320, 'win', play)).problem).toBeUndefined();
});

test('the verdict waits where the scene says so', async () => {
  const play = async (player: Player) => {
    await player.drag('viewNode', 'area111');
    await player.wait(1);
    expect(player.sees('choose1')).toBe(false);
    await player.drag('viewNode', 'area112');
    await player.wait(2);
    expect(player.sees('choose1')).toBe(true);
    throw new Error('seen enough');
  };
  expect((await playThrough(28550, 'win', play)).problem).toBe('seen enough');
});

test('a diary on which the glass only rests has not been read', async () => {
  const play = async (player: Player) => {
    await player.drag('viewNode', 'area114');
    await player.wait(2);
    await (win as Play)(player);
  };
  expect((await playThrough(28924, 'win', play)).problem).toBeUndefined();
});
