import { expect, test } from 'vitest';
import { playThrough } from '../../../player/play.ts';
import type { Player } from '../../../player/player.ts';

const OFFICE = 23960;
const ENOUGH = 'seen enough';

/** Plays as far as the test wants to look. */
async function look(play: (player: Player) => Promise<void>) {
  const { problem } = await playThrough(OFFICE, 'win', async player => {
    await play(player as Player);
    throw new Error(ENOUGH);
  });
  expect(problem).toBe(ENOUGH);
}
const count = (player: Player) => player.reads('lb_clue_count');
async function office(player: Player) {
  for (const clue of ['coffee', 'phone', 'table', 'hair']) await player.tap(clue);
}

test('a clue counts once, and its card tells it again without holding up the question', () =>
  look(async player => {
    await player.tap('coffee');
    await player.wait(2.5);
    await player.tap('coffee');
    await player.wait(2.5);
    expect(count(player)).toBe('已找到线索：1/4');
    for (const clue of ['phone', 'table', 'hair']) await player.tap(clue);
    await player.wait(2.1);
    expect(count(player)).toBe('已找到线索：4/4');
    await player.tap('pre_listItem'); // replaces the last clue's message
    await player.until(() => player.sees('btnConfirm'), 'the question does not come');
  }));

test('things in the store room open in their order', () =>
  look(async player => {
    await office(player);
    await player.tap('btnConfirm');
    await player.tap('catclick');
    for (const clue of ['sauce', 'umbrella', 'calendar', 'photo', 'carton', 'receipt']) await player.tap(clue);
    await player.tap('btnConfirm');

    await player.tap('rule'); // only pulls the paper out
    await player.wait(2.5);
    expect(count(player)).toBe('已找到线索：0/4');
    await player.drag('groundtool', [-200, 100]);
    expect(player.sees('groundtool')).toBe(true);
    await player.tap('stand'); // behind the boards
    await player.wait(2.5);
    expect(count(player)).toBe('已找到线索：0/4');
    await player.tap('boxclose');
    await player.tap('windowworld'); // nothing to see yet: closes again
    expect(player.sees('boxclose')).toBe(true);
    await player.drag('groundtool', 'muban');
    await player.tap('stand');
    await player.wait(2.5);
    expect(count(player)).toBe('已找到线索：1/4');
  }));
