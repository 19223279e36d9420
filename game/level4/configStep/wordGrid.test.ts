import { expect, test } from 'vitest';
import { tryLevel } from '../../../player/trial.ts';
import scene from './Level-28933.scene.ts';
import Level28933 from './Level-28933.ts';
import { spell } from './wordGrid.play.ts';

test('no word is free, a word for somebody else breaks a heart, and what has been used cannot be used again', async () => {
  const { player, level, leave } = await tryLevel(scene, Level28933);
  const answered = () => (level as Level28933).answered;
  const heartsLeft = () => player.looksAt('hearts')[1]!.shows.length;
  await spell(player, 7, '云山');
  expect([answered(), heartsLeft()]).toEqual([0, 3]);
  await spell(player, 7, '关门');
  expect([answered(), heartsLeft()]).toEqual([0, 2]);
  await spell(player, 7, '排队');
  expect([answered(), heartsLeft()]).toEqual([1, 2]);
  await spell(player, 7, '排队'); // for the second question it is no word any more
  expect([answered(), heartsLeft()]).toEqual([1, 2]);
  leave();
});
