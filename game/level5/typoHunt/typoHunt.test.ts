import { expect, test } from 'vitest';
import { Label } from '../../../engine/label.ts';
import { visitLevel } from '../../../player/trial.ts';
import type { TypoHuntLevelBase } from './TypoHuntLevelBase.ts';

test('a tap on a word that is right takes back none of the words found before', async () => {
  const { level, player, leave } = await visitLevel(29366);
  for (const thing of ['click_1', 'click_2', 'run0']) await player.tap(thing);
  expect((level as TypoHuntLevelBase).tipHelper!.progress).toMatchObject({ done: 2, wrong: 0 });
  leave();
});

test('a word that has just been carried to its place costs no try when it is tapped', async () => {
  const { level, player, leave } = await visitLevel(29368);
  const left = () => (level as TypoHuntLevelBase).dict.get('wrongNumLabel')!.get(Label)!.text;
  await player.drag('part2', 'pair3');
  await player.wait(1);
  await player.tap('pair3');
  expect(left()).toContain('3');
  await player.tap('run0');
  expect(left()).toContain('2');
  leave();
});

test('a tap between two words that change places shows how', async () => {
  const { player, leave } = await visitLevel(29436);
  await player.slide([0, -300], [0, 200]);
  await player.wait(1);
  await player.tap('turn');
  await player.wait(1);
  expect(player.sees('tipHand')).toBe(true);
  leave();
});

test('tips begin with what a tap puts right, and end with the words that change places', async () => {
  const { level, player, leave } = await visitLevel(29374);
  const tip = () => (level as TypoHuntLevelBase).func_getTips();
  await player.wait(1);
  expect(tip()).toBe('点击“只”后面的“鸭”字');
  for (let word = 1; word <= 12; word++) await player.tap(`click_${word}`);
  expect(tip()).toBe('左滑“贼抓官”');
  leave();
});

test.each([
  ['the heading', 29433, 0, '点击“生”前面的“这”字'],
  ['the paragraph above', 29438, 2, '点击“家”前面的“找”字'],
  ['the sign before', 29438, 3, '点击“二”前面的“木”字'],
])('a tip tells where a wrong word stands, and not by %s', async (_, id, found, tip) => {
  const { level, player, leave } = await visitLevel(id);
  for (let word = 1; word <= found; word++) await player.tap(`click_${word}`);
  await player.wait(1);
  expect((level as TypoHuntLevelBase).func_getTips()).toBe(tip);
  leave();
});
