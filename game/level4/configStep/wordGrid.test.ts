import { expect, test } from 'vitest';
import { tryLevel } from '../../../player/trial.ts';
import scene from './Level-30315.scene.ts';
import Level30315 from './Level-30315.ts';
import { spell } from './wordGrid.play.ts';

test('no word is free, a word for somebody else breaks a heart, and what has been used cannot be used again', async () => {
  const { player, level, leave } = await tryLevel(scene, Level30315);
  const answered = () => (level as Level30315).answered;
  const heartsLeft = () => player.looksAt('hearts')[1]!.shows.length;
  await spell(player, 7, '星兔');
  expect([answered(), heartsLeft()]).toEqual([0, 3]);
  await spell(player, 7, '真奇怪');
  expect([answered(), heartsLeft()]).toEqual([0, 2]);
  await spell(player, 7, '两只老虎');
  expect([answered(), heartsLeft()]).toEqual([1, 2]);
  await spell(player, 7, '两只老虎'); // for the second question it is no word any more
  expect([answered(), heartsLeft()]).toEqual([1, 2]);
  leave();
});
