import { afterEach, expect, test } from 'vitest';
import { boxesMeet } from '../../../engine/geometry.ts';
import { Skeleton } from '../../../engine/skeleton.ts';
import { visitLevel } from '../../../player/trial.ts';
import { resetSwitches, switches } from '../../common/switches.ts';
import { paperOf } from '../../stagecraft/talk.ts';
import type { ZovivLevelBase } from '../../stagecraft/ZovivLevelBase.ts';
import { loseTheLastWord } from './Level-29284.play.ts';

/** The nodes of a level by their names. */
const nodesOf = (level: object) => (level as ZovivLevelBase).dict;
const there = (things: readonly { readonly name: string }[]) => things.map(({ name }) => name);

afterEach(resetSwitches);

test('after a revive the visitor who was answered wrongly comes once more', async () => {
  const { player, leave } = await visitLevel(30635);
  await player.tap('c1');
  await player.tap('c2');
  expect(await player.outcome()).toBe('offered a revive');
  await player.revive();
  await player.until(() => player.sees('c1'), 'nobody asks');
  expect(there(player.looksAt('visitors'))[0]).toBe('v2');
  leave();
});

test('a revive takes back the messages written since the wrong one', async () => {
  const { player, leave } = await visitLevel(29263);
  const messages = async () => {
    await player.until(() => player.sees('c1'), 'nobody asks');
    return player.looksAt('content').length;
  };
  const before = await messages();
  await player.tap('c1');
  expect(await messages()).toBeGreaterThan(before);
  for (const wrong of ['c2', 'c3'] as const) await player.tap(wrong);
  const last = await messages();
  await player.tap('c2');
  expect(await player.outcome()).toBe('offered a revive');
  expect(player.looksAt('content').length).toBeGreaterThan(last);
  await player.revive();
  expect(await messages()).toBe(last);
  leave();
});

test('broken hearts may stay broken after a revive, and then one more mistake loses', async () => {
  const { player, leave } = await visitLevel(30923);
  for (const wrong of ['c2', 'c3', 'c2'] as const) await player.tap(wrong);
  await player.revive();
  await player.until(() => player.sees('c1'), 'nobody asks');
  expect(player.looksAt('xuetiao1')).toEqual([]);
  await player.tap('c2');
  expect(await player.outcome()).toBe('offered a revive');
  leave();
});

test('phrases are answered for in any order, each once', async () => {
  const { player, leave } = await visitLevel(27087);
  await player.tap('phrase_6');
  await player.tap('c1');
  await player.tap('phrase_6');
  await player.wait(2);
  expect(player.sees('c1')).toBe(false);
  await player.tap('phrase_2');
  await player.until(() => player.sees('c1'), 'nobody asks');
  expect(player.reads('c1')).toBe('说我睡过头');
  leave();
});

test('whoever slips through a gate is told of in the end', async () => {
  const { player, leave } = await visitLevel(27088);
  await player.tap('c1');
  await player.tap('c2');
  await player.swipe('qunzi', 'up');
  await player.swipe('lalian', 'up');
  for (let step = 5; step <= 6; step++) await player.tap('c1');
  await player.hold('baobao', 1.8);
  await player.tap('c1');
  expect(await player.outcome()).toBe('lost');
  leave();
});

test('whoever was answered wrongly is told of in the end, and stands there again after a revive', async () => {
  const { player, leave } = await visitLevel(31311);
  await player.tap('c1');
  for (let step = 2; step <= 6; step++) await player.tap('c2');
  expect(await player.outcome()).toBe('offered a revive');
  await player.revive();
  await player.until(() => player.sees('c1'), 'nobody comes');
  expect(there(player.looksAt('visitors'))).toEqual(['r2', 'r3', 'r4', 'r5', 'r6']);
  leave();
});

test('whoever has got something out of her asks the next question as well', async () => {
  const { player, leave } = await visitLevel(29748);
  const asked = async (reply: 'c1' | 'c2') => {
    await player.tap(reply);
    await player.until(() => player.sees('c1'), 'nobody asks');
    return there(player.looksAt('visitors'))[0];
  };
  expect(await asked('c1')).toBe('r2');
  expect(await asked('c2')).toBe('r2');
  expect(await asked('c1')).toBe('r3');
  leave();
});

test('lightning can be caught for two seconds, and is back after three', async () => {
  const { player, leave } = await visitLevel(30147);
  const seconds: number[] = [];
  await player.until(() => player.sees('leidian'), 'there is no lightning');
  for (const isThere of [false, true]) {
    let waited = 0;
    while (player.sees('leidian') !== isThere) {
      await player.wait(0.1);
      waited += 0.1;
    }
    seconds.push(Math.round(waited));
  }
  expect(seconds).toEqual([2, 3]);
  leave();
});

test('a second line does not cover the question', async () => {
  const { level, player, leave } = await visitLevel(29284);
  await player.until(() => player.sees('c1'), 'nobody asks');
  const [question, excuse] = ['ke_talk', 'xiao_talk'].map(name => nodesOf(level).get(name)!);
  await player.wait(1);
  expect([question!.live, excuse!.live]).toEqual([true, true]);
  expect(boxesMeet(paperOf(question!), paperOf(excuse!))).toBe(false);
  leave();
});

test('each reply shows its own icon', async () => {
  const { level, player, leave } = await visitLevel(30182);
  const icons = () =>
    [...nodesOf(level)].flatMap(([name, { live }]) => (name.startsWith('icon_') && live ? [name] : []));
  for (const step of [1, 2]) {
    await player.until(() => player.sees('c1'), 'nobody asks');
    expect(icons()).toEqual([1, 2, 3].map(reply => `icon_${step}0${reply}`));
    await player.tap('c1');
  }
  leave();
});

test('whoever has lost a duel gets up for his last words, and lies down again', async () => {
  const { level, player, leave } = await visitLevel(29284);
  await loseTheLastWord(player);
  expect(await player.outcome()).toBe('lost');
  expect(nodesOf(level).get('lao')!.get(Skeleton)!.current?.name).toBe('animation3');
  leave();
});

test.each([
  ['which is passed over otherwise', 30925, 1],
  ['which is told of in the end otherwise', 31005, 1],
  ['with the last heart, though there is a way to the end otherwise', 30794, 3],
] as const)('whoever wants it loses at once by a wrong reply, %s', async (_, id, mistakes) => {
  for (const isStrict of [false, true]) {
    const { player, leave } = await visitLevel(id);
    switches.isStrict = isStrict;
    for (let step = 1; step <= mistakes; step++) await player.tap('c2');
    if (isStrict) expect(await player.outcome()).toBe('offered a revive');
    else await player.until(() => player.sees('c1'), 'nobody asks any more');
    leave();
  }
});
