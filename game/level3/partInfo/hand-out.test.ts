import { expect, test } from 'vitest';
import { tryLevel } from '../../../player/trial.ts';
import { picture } from '../../../workshop/kit/index.ts';
import { HandOutLevelBase } from './HandOutLevelBase.ts';
import { carried, lots, partInfoScene, touched } from './partInfo.scene.ts';

const { places, itemRoot } = lots(
  {
    1: {
      item: carried('icon:duck', { size: 100 }),
      room: [200, 200, { at: [-200, 0] }],
      there: picture('icon:duck', { at: [-200, 0] }),
      before: { raw1: picture('icon:umbrella', { size: 90 }) },
    },
    2: {
      item: carried('boat', { size: 100 }),
      room: [200, 200, { at: [200, 0] }],
      there: picture('boat', { at: [200, 0] }),
    },
  },
  { at: [0, -400] },
);
const scene = partInfoScene({
  id: 1,
  name: '',
  title: '',
  bubbles: {},
  lines: { ready_1: ['', '伞收了'] },
  steps: [
    { id: 1, tips: '点击伞，拖动鸭子到左边', says: ['', '鸭子来了'] },
    { id: 2, tips: '拖动船到右边', says: ['', '船来了'] },
  ],
  game: { places },
  boxes: { umbrellaBox: touched([100, 100]), itemRoot },
});

class Level extends HandOutLevelBase<typeof scene> {
  protected override readonly needs = { 1: ['umbrellaBox'] } as const;
  protected override readonly boxes = { umbrellaBox: { does: () => this.makeReady(1) } };
  protected override sorted(ids: readonly number[]) {
    return ids.toReversed();
  }
}

test('one thing is out at a time, and goes only where it belongs and is awaited', async () => {
  const { player, level, leave } = await tryLevel(scene, Level);
  const out = () => ['item1Box', 'item2Box'].filter(name => player.sees(name));
  await player.until(() => level.takesTouches === true, 'nothing comes');
  expect(out()).toEqual(['item2Box']);
  expect((level as Level).func_getTips()).toBe('拖动船到右边');

  await player.drag('item2Box', 'area1');
  await player.wait(1.5);
  expect(out()).toEqual(['item2Box']);
  await player.drag('item2Box', 'area2');
  await player.until(() => player.sees('item1Box'), 'the next thing does not come');

  await player.wait(2);
  expect((level as Level).func_getTips()).toBe('点击伞，拖动鸭子到左边');
  await player.drag('item1Box', 'area1');
  await player.wait(1.5);
  expect(player.sees('ren1')).toBe(false);
  await player.tap('umbrellaBox');
  await player.drag('item1Box', 'area1');
  await player.until(() => player.sees('ren1'), 'the duck is not taken');
  expect(player.sees('cloth1')).toBe(false);
  leave();
});

test.each([
  ['as it is', [], '鸭子来了'],
  ['for a place that is ready by then', ['umbrellaBox'], '伞收了'],
] as const)('a thing is announced %s', async (_how, prepared, line) => {
  const { player, level, leave } = await tryLevel(scene, Level);
  await player.until(() => level.takesTouches === true, 'nothing comes');
  for (const box of prepared) await player.tap(box);
  await player.drag('item2Box', 'area2');
  await player.until(() => player.reads('msg') === line, 'it is not said');
  leave();
});
