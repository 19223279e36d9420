import { expect, test } from 'vitest';
import { tryLevel } from '../../../player/trial.ts';
import { picture } from '../../../workshop/kit/index.ts';
import { trayScene } from './partInfo.scene.ts';
import { TrayLevelBase } from './TrayLevelBase.ts';

const scene = trayScene({
  id: 1,
  name: '',
  title: '',
  loses: { at: 1, back: 'mistake' },
  bubbles: {},
  lines: { lose: ['', '伞呢', 1], win: ['', '都有伞', 1] },
  tray: { what: 'icon:umbrella', count: 5, heap: [0, -500] },
  steps: [
    { id: 4, tips: '拖动伞到中间', area: [200, 200, { at: [0, 200] }] },
    { id: 1, tips: '拖动伞到左边', area: [200, 200, { at: [-250, 200] }], who: '', says: '够了' },
    { id: 2, tips: '拖动伞到右边', area: [200, 200, { at: [250, 200] }] },
    { id: 3, tips: '拖动伞到门', area: [200, 200, { at: [0, -100] }] },
  ],
  game: { before_2: picture('icon:duck', { at: [250, 200] }) },
  boxes: {},
});

class Level extends TrayLevelBase<typeof scene> {
  protected override readonly wants = { 1: 2 };
  protected override readonly door = 3;
}

test('the top of a heap does anywhere, and whoever comes in too early finds the lowest part that is missing', async () => {
  const { player, level, leave } = await tryLevel(scene, Level);
  await player.until(() => level.takesTouches === true, 'it does not begin');
  await player.drag('gold1', 'area_1');
  expect([player.sees('gold1'), player.sees('gold5')]).toEqual([true, false]);
  await player.drag('gold4', 'area_2');
  expect(player.sees('before_2')).toBe(false);
  expect(player.sees('area_1')).toBe(true);

  await player.drag('gold3', 'area_3');
  await player.wait(3);
  expect((level as Level).func_getTips()).toBe('缺少步骤：\n拖动伞到左边');
  await player.revive();
  expect([player.sees('gold3'), player.sees('gold4')]).toEqual([true, false]);

  await player.drag('gold3', 'area_1');
  expect(player.sees('area_1')).toBe(false);
  await player.drag('gold2', 'area_4');
  await player.drag('gold1', 'area_3');
  expect(await player.outcome()).toBe('won');
  leave();
});
