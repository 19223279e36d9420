import { expect, test } from 'vitest';
import { tryLevel } from '../../../player/trial.ts';
import { area, group } from '../../../workshop/kit/index.ts';
import { chapter } from '../eventScene/chapters.scene.ts';
import { carried, eventScene } from '../eventScene/eventScene.scene.ts';
import { ErrandLevelBase } from './ErrandLevelBase.ts';

const thing = (x: number, y = -300) => carried(undefined, { at: [x, y], size: [100, 100] });
const scene = eventScene({
  id: 1,
  name: '',
  title: '',
  bubbles: {},
  lines: {},
  steps: chapter(1, [
    { id: 1, tips: 'hair' },
    { id: 2, after: [3], tips: '拖动毛巾给女孩，再|拖动刷子给她' },
    { id: 3, extra: true },
    { id: 4, tips: 'rubbish', takes: 'rubbish', all: true, onto: 'bin' },
  ]),
  game: {
    hair: area([200, 100], { at: [0, 90] }),
    face: area([200, 100], { at: [0, 0] }),
    bin: area([150, 150], { at: [250, 100] }),
    brush: thing(-200),
    towel: thing(0),
    rubbish: group({ bag: thing(200, 20), can: thing(200) }), // the bag lies against the bin
  },
});

class Level extends ErrandLevelBase<typeof scene> {
  protected override readonly boxes = {
    brush: this.tool('brush', { 1: 'hair', 2: 'face' }),
    towel: { id: 3, onto: 'face' },
  } as const;
}

test('a tool is meant for the nearest place, even where that has to wait, and flies home from each', async () => {
  const { player, level, leave } = await tryLevel(scene, Level);
  const done = () => [...(level as unknown as { completed: Set<number> }).completed];
  await player.drag('brush', [0, 20]);
  expect(done()).toEqual([]);
  await player.drag('towel', 'face');
  await player.drag('brush', [0, 20]);
  await player.drag('brush', [0, 70]);
  expect(done()).toEqual([3, 2, 1]);
  leave();
});

test('the last of several things does the step, and a tip leaves out the preparation that is done', async () => {
  const { player, level, leave } = await tryLevel(scene, Level);
  const tip = () => (level as unknown as Level).func_getTips();
  await player.drag('can', 'bin');
  expect([player.sees('can'), player.sees('bag')]).toEqual([false, true]);
  await player.drag('brush', [0, 90]);
  expect(tip()).toBe('rubbish'); // needs no preparation
  await player.drag('bag', 'bin');
  expect(tip()).toBe('拖动毛巾给女孩，再拖动刷子给她');
  await player.drag('towel', 'face');
  expect(tip()).toBe('拖动刷子给她');
  await player.drag('brush', 'face');
  expect(await player.outcome()).toBe('won');
  leave();
});
