import { expect, test } from 'vitest';
import { visitLevel } from '../../../player/trial.ts';

const there = (things: readonly { readonly name: string }[]) => things.map(({ name }) => name);

test('after a revive the visitor who was answered wrongly comes once more', async () => {
  const { player, leave } = await visitLevel(30635);
  await player.tap('c1');
  await player.tap('c2');
  expect(await player.outcome()).toBe('offered a revive');
  await player.revive();
  await player.until(() => player.sees('c1'), 'nobody asks');
  expect(there(player.looksAt('visitors'))).toEqual(['v2']);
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

test('phrases are answered for in any order, each once', async () => {
  const { player, leave } = await visitLevel(27087);
  await player.tap('phrase_6');
  await player.tap('c1');
  await player.tap('phrase_6');
  await player.wait(2);
  expect(player.sees('c1')).toBe(false);
  await player.tap('phrase_2');
  await player.until(() => player.sees('c1'), 'nobody asks');
  expect(player.reads('c1')).toBe('给你占座');
  leave();
});

test('whoever slips through a gate is told of in the end', async () => {
  const { player, leave } = await visitLevel(27088);
  await player.tap('c1');
  await player.tap('c2');
  await player.swipe('maozi', 'up');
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
  expect(there(player.looksAt('visitors'))).toEqual(['r2']);
  leave();
});
