import { describe, expect, test } from 'vitest';
import { tryLevel } from '../../player/trial.ts';
import { area } from '../../workshop/kit/index.ts';
import { eventScene } from '../level/eventScene/eventScene.scene.ts';
import { RegisterEventLevelBase } from '../level/eventScene/RegisterEventLevelBase.ts';
import { PropBoxLevelBase } from '../level/propBox/PropBoxLevelBase.ts';
import { propBoxScene } from '../level/propBox/propBox.scene.ts';
import { SceneScoreLevelBase } from '../level/sceneScore/SceneScoreLevelBase.ts';
import { sceneScoreScene } from '../level/sceneScore/sceneScore.scene.ts';
import { PartInfoLevelBase } from '../level3/partInfo/PartInfoLevelBase.ts';
import { partInfoScene } from '../level3/partInfo/partInfo.scene.ts';

/** A clown with an itch: his feather lies in a bag, a brush makes an apple a ball, and food is not for him. */
const told = {
  id: 1,
  name: '',
  title: '',
  bubbles: {},
  lines: {},
  loses: { at: 1 },
  openers: {
    bag: { by: 'double', was: 'icon:backpack', at: [-250, 0], size: 100 },
    brush: { by: 'carry', was: 'icon:paintbrush', at: [-100, -300], size: 100, onto: 'apple', ends: 'apple' },
  },
  things: {
    feather: { what: 'icon:feather', at: [-250, -150], behind: 'bag' },
    apple: { what: 'icon:red-apple', at: [100, -300] },
    ball: { what: 'icon:basketball', at: [100, -300], behind: 'brush' },
  },
  steps: [
    { id: 1, tips: '双击打开书包，|拖动羽毛给小丑', takes: 'feather', onto: 'clown' },
    { id: 2, tips: '拖动画笔到苹果，拖动球给小丑', takes: 'ball', onto: 'clown', after: 1 },
    { id: 3, tips: '下滑窗帘', by: 'down', at: [250, 200], was: 'curtains' },
    { id: 4, takes: 'apple', onto: 'clown', trap: '您已游戏失败，不能拖动苹果给小丑', says: ['', '酸', 2] },
  ],
} as const;
const clown = area([150, 300], { at: [0, 100] });

const inGame = { ...told, game: { clown } } as const;
const families = [
  ['parts', partInfoScene({ ...told, game: {}, boxes: { clown } }), class extends PartInfoLevelBase {}],
  ['events', eventScene(inGame), class extends RegisterEventLevelBase {}],
  ['props', propBoxScene(inGame), class extends PropBoxLevelBase {}],
  ['scores', sceneScoreScene({ ...told, game: {}, boxes: { clown } }), class extends SceneScoreLevelBase {}],
] as const;

describe.each(families)('the rows of a scene are played in a level of %s', (_, scene, Level) => {
  const begin = async () => {
    const visit = await tryLevel(scene, Level as never);
    await visit.player.until(() => visit.level.takesTouches === true, 'it does not begin');
    return { ...visit, free: () => visit.player.until(() => visit.level.takesTouches === true, 'it waits for ever') };
  };

  test('things are found, changed and carried in their order', async () => {
    const { player, free, leave } = await begin();
    await player.drag('brush', 'apple');
    await free();
    await player.drag('ball', 'clown'); // he itches too much to play
    await player.wait(1);
    await free();
    expect(['ball', 'apple', 'feather'].map(thing => player.sees(thing as never))).toEqual([true, false, false]);
    await player.doubleTap('bag');
    await free();
    await player.drag('feather', 'clown');
    await free();
    await player.drag('ball', 'clown');
    await free();
    await player.swipe('old_3', 'down');
    expect(await player.outcome()).toBe('won');
    leave();
  });

  test('what was not changed before loses', async () => {
    const { player, level, leave } = await begin();
    await player.drag('apple', 'clown');
    expect(await player.outcome()).toBe('lost');
    expect((level as unknown as { func_getTips(): string }).func_getTips()).toBe(told.steps[3].trap);
    leave();
  });

  test('a trap counts before its line: whoever comes to the end meanwhile has lost', async () => {
    const { player, level, leave } = await begin();
    await player.drag('apple', 'clown');
    (level as unknown as { finish(): void }).finish(); // the line of the last right deed has ended
    expect(await player.outcome()).toBe('lost');
    leave();
  });
});

test('a tool is seen at work before anything comes of it', async () => {
  const scene = eventScene({
    ...told,
    openers: { brush: { ...told.openers.brush, works: 'rub' } },
    things: { apple: told.things.apple, ball: told.things.ball },
    steps: [{ id: 1, tips: '拖动画笔到苹果，拖动球给小丑', takes: 'ball', onto: 'clown', works: 'hit' }],
    game: { clown },
  });
  const { player, level, leave } = await tryLevel(scene, class extends RegisterEventLevelBase {} as never);
  await player.until(() => level.takesTouches === true, 'it does not begin');
  const seen = () => (['brush', 'apple', 'ball'] as const).map(thing => player.sees(thing));
  await player.drag('brush', 'apple');
  await player.wait(0.5);
  expect(seen()).toEqual([true, true, false]);
  await player.wait(1);
  expect(seen()).toEqual([false, false, true]);
  await player.drag('ball', 'clown');
  await player.wait(0.5);
  expect(player.sees('ball')).toBe(true);
  expect(await player.outcome()).toBe('won');
  leave();
});

test('a heap is done with its last thing', async () => {
  const scene = eventScene({
    ...told,
    things: { apple: told.things.apple, ball: { what: 'icon:basketball', at: [0, -300] } },
    openers: {},
    steps: [{ id: 1, tips: '拖动玩具给小丑', takes: ['apple', 'ball'], all: true, onto: 'clown' }],
    game: { clown },
  });
  const { player, level, leave } = await tryLevel(scene, class extends RegisterEventLevelBase {} as never);
  await player.until(() => level.takesTouches === true, 'it does not begin');
  await player.drag('apple', 'clown');
  expect(['apple', 'ball'].map(thing => player.sees(thing))).toEqual([false, true]);
  await player.until(() => level.takesTouches === true, 'it is over too early');
  await player.drag('ball', 'clown');
  expect(await player.outcome()).toBe('won');
  leave();
});

test('what is touched several times stays for that, and a revive counts from where it was', async () => {
  const scene = propBoxScene({
    ...told,
    loses: { at: 1, back: 'mistake' },
    things: { apple: told.things.apple },
    openers: { bag: { ...told.openers.bag, by: 'tap', stays: true } },
    lines: { bag: ['', 'empty'], each_1: ['', 'once'], each_1_2: ['', 'twice'] },
    steps: [
      { id: 1, tips: '点击鼓', by: 'tap', times: 3, at: [250, 200], was: 'icon:drum' },
      { id: 2, takes: 'apple', onto: 'clown', trap: '您已游戏失败，不能拖动苹果给小丑' },
    ],
    game: { clown },
  });
  const said: string[] = [];
  const Level = class extends PropBoxLevelBase {
    protected override tell(...names: string[]) {
      said.push(...names.filter(name => this.table.lines?.[name]));
      return super.tell(...names);
    }
  };
  const { player, level, leave } = await tryLevel(scene, Level as never);
  const free = () => player.until(() => level.takesTouches === true, 'it waits for ever');
  for (const thing of ['bag', 'bag', 'old_1', 'old_1'] as const) {
    await free();
    await player.tap(thing);
  }
  expect(said).toEqual(['bag', 'bag', 'each_1', 'each_1_2']);
  await free();
  await player.drag('apple', 'clown');
  await player.revive();
  await free();
  await player.tap('old_1');
  expect(await player.outcome()).toBe('won');
  leave();
});

test('a tip leaves out what another step has done, but never the deed itself', async () => {
  const scene = eventScene({
    ...told,
    openers: { bag: told.openers.bag },
    things: { apple: told.things.apple, ball: { ...told.things.ball, at: [-50, -300], behind: 'bag' } },
    steps: [
      { id: 1, tips: '下滑窗帘', by: 'down', at: [250, 200], was: 'curtains' },
      { id: 2, tips: '下滑窗帘，|拖动苹果给小丑', takes: 'apple', onto: 'clown', after: 1 },
      { id: 3, tips: '拖动球给小丑，轻一点', takes: 'ball', onto: 'clown', after: 2 },
    ],
    game: { clown },
  });
  const { player, level, leave } = await tryLevel(scene, class extends RegisterEventLevelBase {} as never);
  const tip = async () => {
    await player.until(() => level.takesTouches === true, 'it waits for ever');
    return (level as unknown as { func_getTips(): string }).func_getTips();
  };
  await player.doubleTap('bag');
  await player.swipe('old_1', 'down');
  expect(await tip()).toBe('拖动苹果给小丑');
  await player.drag('apple', 'clown');
  expect(await tip()).toBe('拖动球给小丑，轻一点');
  leave();
});
