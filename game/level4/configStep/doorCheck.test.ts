import { expect, test } from 'vitest';
import { tryLevel, visitLevel } from '../../../player/trial.ts';
import scene from './Level-28662.scene.ts';
import Level28662 from './Level-28662.ts';

test('a door opened too early names the first step that is missing, and nothing but the door is shut again', async () => {
  const { player, level, leave } = await tryLevel(scene, Level28662);
  const tip = () => (level as Level28662).func_getTips();
  for (const [i, area] of ([1, 3] as const).entries()) await player.drag(`gold${i + 1}`, `area_${area}`);
  await player.drag('gold8', 'area_10');
  expect(await player.outcome()).toBe('offered a revive');
  expect(tip()).toBe('缺少步骤：\n拖动冰块到火盆');
  await player.revive();
  const things = ['gold8', 'gold1', 'guest', 'area_3', 'area_10'] as const;
  expect(things.filter(thing => player.sees(thing))).toEqual(['gold8', 'area_10']);
  expect(tip()).toBe('拖动冰块到火盆');
  leave();
});

test('where the door is final nothing leads back', async () => {
  const { player, level, leave } = await visitLevel(28824);
  await player.drag('gold1', 'area_1');
  await player.drag('gold2', 'area_15');
  expect(await player.outcome()).toBe('lost');
  expect((level as Level28662).func_getTips()).toBe('缺少步骤：\n拖动月亮到公鸡');
  leave();
});
