import { expect, test } from 'vitest';
import type { Point } from '../../../engine/geometry.ts';
import { stage } from '../../../engine/stage.ts';
import { fingers } from '../../../engine/touch.ts';
import { tryLevel } from '../../../player/trial.ts';
import scene29033 from './Level-29033.scene.ts';
import Level29033 from './Level-29033.ts';
import scene29441 from './Level-29441.scene.ts';
import scene30315 from './Level-30315.scene.ts';
import { WordGridLevelBase } from './WordGridLevelBase.ts';
import { spell } from './wordGrid.play.ts';

test('no word is free, a word for somebody else breaks a heart, and what has been used cannot be used again', async () => {
  const { player, level, leave } = await tryLevel(scene30315, WordGridLevelBase);
  const solved = () => (level as WordGridLevelBase).solved;
  const heartsLeft = () => player.looksAt('hearts')[1]!.shows.length;
  const answer = async (word: string) => {
    await spell(player, 7, word);
    await player.wait(1); // the mark is looked at first
    return [solved(), heartsLeft()];
  };
  expect(await answer('星兔')).toEqual([0, 3]);
  expect(await answer('真奇怪')).toEqual([0, 2]);
  expect(await answer('两只老虎')).toEqual([1, 2]);
  expect(await answer('两只老虎')).toEqual([1, 2]); // for the second question it is no word any more
  leave();
});

test('without a way back a wrong word is an answer too, and only right ones raise the price', async () => {
  const { player, level, leave } = await tryLevel(scene29033, Level29033);
  const state = () => [(level as Level29033).solved, player.reads('scoreLabel')];
  await spell(player, 6, '孤独');
  await spell(player, 6, '首付');
  await player.wait(8);
  expect(state()).toEqual([2, '￥10']);
  await spell(player, 6, '留白');
  await player.wait(8);
  expect(state()).toEqual([3, '￥100']);
  leave();
});

test('after a wrong word the tip names the one that is asked for now', async () => {
  const { player, level, leave } = await tryLevel(scene29441, WordGridLevelBase);
  await spell(player, 7, '抖腿');
  await player.until(() => level.takesTouches === true && (level as WordGridLevelBase).solved === 1, 'nobody asks on');
  expect((level as WordGridLevelBase).func_getTips()).toBe('滑动连出“机械舞”');
  leave();
});

test('a finger that goes one cell too far and comes back has not picked it; one that goes over a cell twice gives it back', async () => {
  const { player, level, leave } = await tryLevel(scene29033, Level29033);
  await player.wait(6);
  const cells = player.looksAt('grid');
  const cellOf = (letter: string) => cells.find(({ name }) => player.reads(name) === letter)!;
  const [first, last] = [cellOf('孤'), cellOf('独')];
  const beyond = { x: 2 * last.x - first.x, y: 2 * last.y - first.y };
  const stroke = async (...places: readonly Point[]) => {
    const [start, ...others] = places.map(place => level.node.toWorld(place));
    fingers.start(stage.root, 0, start!);
    for (const place of others) fingers.move(0, place);
    fingers.end(0);
    await player.wait(1);
    return (level as Level29033).solved;
  };
  expect(await stroke(first, last, beyond)).toBe(0);
  expect(await stroke(first, last, beyond, first)).toBe(0);
  expect(await stroke(first, last, beyond, last)).toBe(1);
  leave();
});
