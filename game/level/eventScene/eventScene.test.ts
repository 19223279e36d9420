import { expect, test } from 'vitest';
import type { Player } from '../../../player/player.ts';
import { tryLevel, visitLevel } from '../../../player/trial.ts';
import { eventScene, touched } from './eventScene.scene.ts';
import { RegisterEventLevelBase } from './RegisterEventLevelBase.ts';

class Level extends RegisterEventLevelBase {
  protected override readonly boxes = { hat: { id: 1, tap: 50 }, tie: { id: 2, tap: 50 }, wig: { id: 3, tap: 50 } };
}
const at = (x: number) => touched([100, 100], { at: [x, 0] });

test('a mistake is told when all is done, and a revive goes back to before it', async () => {
  const scene = eventScene({
    id: 1,
    name: '',
    title: '',
    photo: true,
    bubbles: {},
    lines: {},
    steps: [{ id: 1 }, { id: 2 }, { id: 3, extra: true, errorTips: 'not the wig' }],
    game: { hat: at(-200), tie: at(0), wig: at(200) },
  });
  const { player, leave } = await tryLevel(scene, Level);
  await player.tap('hat');
  await player.tap('wig');
  await player.tap('tie');
  await player.revive();
  expect(['hat', 'tie', 'wig'].map(thing => player.sees(thing))).toEqual([false, true, true]);
  expect(player.reads('labProgress')).toBe('10/20');
  await player.tap('tie');
  expect(await player.outcome()).toBe('won');
  leave();
});

test.each<[string, (player: Player) => Promise<void>, string]>([
  ['the stone goes nowhere but to the left', player => player.swipe('stone_top', 'right'), '0/120'],
  ['a groom who stops short of the bride goes home', player => player.swipe('bridegroom', 'left', 110), '0/120'],
  ['a groom who comes near changes places with her', player => player.swipe('bridegroom', 'left', 130), '10/120'],
  ['one swipe makes the groomsman squat, and no more', player => player.swipe('gm_body_box', 'up', 300), '0/120'],
  ['a raised fan costs points', player => player.swipe('b_hand_box', 'up'), '-20/120'],
])('%s', async (_what, act, score) => {
  const { player, leave } = await visitLevel(22139);
  await act(player);
  await player.wait(1);
  expect(player.reads('labProgress')).toBe(score);
  leave();
});

test.each<[string, (player: Player) => Promise<void>]>([
  [
    'a wire in the water, pulled in spite of her warning,',
    async player => {
      for (let i = 0; i < 2; i++) await player.swipe('dianxian', 'down', 20);
    },
  ],
  [
    'too much air, though other things still help',
    async player => {
      await player.drag('xiguan', 'nv_box');
      await player.doubleTap('door_right_close');
      for (let i = 0; i < 2; i++) await player.drag('miehuqi', 'nv_box');
    },
  ],
])('%s gives her away', async (_what, act) => {
  const { player, leave } = await visitLevel(26271);
  await act(player);
  expect(await player.outcome()).toBe('lost');
  leave();
});
