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
  const { player, leave } = await visitLevel(27151);
  const messages = async () => {
    await player.until(() => player.sees('c1'), 'nobody asks');
    return player.looksAt('content').length;
  };
  expect(await messages()).toBe(1);
  await player.tap('c1');
  expect(await messages()).toBe(3);
  await player.tap('c2');
  expect(await player.outcome()).toBe('offered a revive');
  await player.revive();
  expect(await messages()).toBe(3);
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

test('whoever slips through a gate is told of in the end, and stands there again after a revive', async () => {
  const { player, leave } = await visitLevel(27088);
  await player.tap('c1');
  for (let step = 2; step <= 8; step++) await player.tap('c2');
  expect(await player.outcome()).toBe('offered a revive');
  await player.revive();
  await player.until(() => player.sees('c1'), 'nobody comes');
  expect(there(player.looksAt('visitors'))).toEqual(['ren2']);
  leave();
});
