import { expect, test } from 'vitest';
import { Skeleton } from '../../../engine/skeleton.ts';
import { visitLevel } from '../../../player/trial.ts';
import type { MapWalkLevelBase } from './MapWalkLevelBase.ts';

const FROG = 27455;
const KNOCKED_AT = 28061;

async function visit(id: number) {
  const { level, player, leave } = await visitLevel(id);
  const her = level as unknown as MapWalkLevelBase;
  const sees = (...slots: readonly string[]) =>
    slots.filter(slot => her.named('nv').get(Skeleton)!.slotAlpha(slot) > 0);
  const give = async (...items: readonly number[]) => {
    for (const item of items) await player.drag(`${item}`, 'box');
    return sees;
  };
  return { player, sees, give, leave };
}

test('what she gives back takes its look along, and a revive also gives back the weight she has lost', async () => {
  const { player, sees, give, leave } = await visit(FROG);
  await player.tap('click1');
  await give(112);
  expect(sees('clothes', 'w111_0', 'w112_0')).toEqual(['w112_0']);
  await give(111, 121);
  expect(sees('clothes', 'w111_0', 'w112_0')).toEqual(['w111_0']);
  await player.tap('clickItem');
  const wide = ['ti', 'w111_0', 'w121_0'] as const;
  const narrow = wide.map(slot => `${slot}_normal`);
  await give(211, 222);
  expect(sees(...wide, ...narrow)).toEqual(wide);
  await player.tap('clickItem');
  await player.until(() => sees(...narrow).length > 0, 'she loses no weight');
  expect(sees(...wide, ...narrow)).toEqual(narrow);
  await player.revive();
  expect(sees(...wide, ...narrow)).toEqual(wide);
  leave();
});

/** Later than the taps that were meant for her words. */
async function endStep(player: Awaited<ReturnType<typeof visit>>['player']) {
  await player.free();
  await player.wait(4);
  await player.tap('clickItem');
}

test('who lacks something hears how the step ended, and then what is wrong', async () => {
  const { player, leave } = await visit(FROG);
  const isSaid = (words: string) => () => player.reads('talk').replaceAll('\n', '').startsWith(words);
  await player.tap('click1');
  for (let taps = 0; taps < 5; taps++) await player.tap('clickItem'); // through her words
  expect([player.sees('clickItem'), player.sees('112')]).toEqual([true, true]);
  await endStep(player);
  await player.until(isSaid('这一身'), 'the step has no end');
  await player.until(isSaid('怎么感觉'), 'nobody says what is wrong');
  leave();
});

async function atHerFace() {
  const visited = await visit(KNOCKED_AT);
  const { player } = visited;
  await player.swipe('DSlide1', 'down');
  for (let step = 1; step <= 2; step++) await endStep(player);
  await player.until(() => player.sees('322'), 'no step follows a wrong one');
  return { ...visited, onShelf: () => ['321', '322', '323'].filter(item => player.sees(item)) };
}

test('make-up is seen at once, and comes off with what she gives back', async () => {
  const { sees, give, leave } = await atHerFace();
  await give(311);
  expect(sees('lian', 'w312_0')).toEqual([]);
  await give(312);
  expect(sees('lian', 'w312_0')).toEqual(['lian', 'w312_0']);
  leave();
});

test('of two halves on the shelf neither is left when they are one', async () => {
  const { player, give, onShelf, leave } = await atHerFace();
  await give(322, 324);
  await player.wait(0.2); // the first one flies back
  expect(onShelf()).toEqual(['322', '323']);
  await player.drag('323', '322');
  expect(onShelf()).toEqual(['321']);
  leave();
});

test('a half unites with the one that she has got, and both come off together', async () => {
  const { player, give, onShelf, leave } = await atHerFace();
  await give(322, 323);
  expect(onShelf()).toEqual([]);
  await give(324);
  await player.wait(0.2); // it flies back
  expect(onShelf()).toEqual(['321']);
  leave();
});
