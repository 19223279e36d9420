import { expect, test } from 'vitest';
import { person } from '../../../art/index.ts';
import { Skeleton } from '../../../engine/skeleton.ts';
import type { Player } from '../../../player/player.ts';
import { tryLevel, visitLevel } from '../../../player/trial.ts';
import { queue } from '../../../workshop/kit/crowd.ts';
import { area, figure } from '../../../workshop/kit/scene.ts';
import type { StepRow } from '../../stagecraft/StepLevel.ts';
import type { Handling } from '../../stagecraft/uses.ts';
import type { ZcTipHelper } from '../../stagecraft/ZcTipHelper.ts';
import { PropBoxLevelBase } from './PropBoxLevelBase.ts';
import { carried, propBoxScene, touched } from './propBox.scene.ts';
import { VisitorLevelBase } from './VisitorLevelBase.ts';

class Level extends PropBoxLevelBase {
  protected override readonly area = 'plate';
  protected override readonly boxes: { readonly [box: string]: Handling } = { slideBox_3: { id: 3, swipe: 'left' } };
}

const thing = (x: number, y: number) => [[100, 100], { at: [x, y] }] as const;
const box = (x: number, y: number) => carried(undefined, { at: [x, y], size: [100, 100] });
const scene = propBoxScene({
  id: 1,
  name: '',
  title: '',
  counts: true,
  bubbles: { talk1: { at: [0, 0], who: '', voice: 'man' } },
  lines: {},
  steps: [
    { id: 1 },
    { id: 2, says: ['talk1', '哈哈', 2] },
    { id: 3 },
    { id: 4 },
    { id: 5 },
    { id: 6, trap: true, errorTips: 'the trap' },
    { id: 7, trap: true, errorTips: 'the other trap' },
  ],
  game: {
    area_1: area(...thing(-250, 300)),
    plate: area(...thing(250, 300)),
    mainRole: figure(person('man', { acts: { while_2: 'laugh' } })),
    propBox_1: box(-250, 0),
    clickBox_2: touched(...thing(0, 0)),
    slideBox_3: touched(...thing(250, 0)),
    doubleBox_4: touched(...thing(-250, -200)),
    longBox_5: touched(...thing(0, -200)),
    propBox_6: box(250, -200),
    propBox_7: box(-250, -400),
  },
});

async function allSteps(player: Player) {
  await player.drag('propBox_1', 'plate'); // it has an area of its own, and flies home
  await player.drag('propBox_1', 'area_1');
  await player.tap('clickBox_2');
  await player.swipe('slideBox_3', 'left');
  await player.doubleTap('doubleBox_4');
  expect(player.reads('progressText')).toBe('(4/5)');
  await player.hold('longBox_5');
}

test('the names of the boxes say what fingers do with them', async () => {
  const { player, leave } = await tryLevel(scene, Level);
  await allSteps(player);
  expect(await player.outcome()).toBe('won');
  leave();
});

test('a step counts, and the one who is served reacts, while it has its say', async () => {
  const { level, player, leave } = await tryLevel(scene, Level);
  const act = () => (level as Level).named('mainRole').get(Skeleton)!.current!.name;
  await player.tap('clickBox_2');
  await player.wait(1);
  expect(act()).toBe('while_2');
  expect(player.reads('progressText')).toBe('(1/5)');
  await player.wait(2);
  expect(act()).toBe('animation');
  leave();
});

test.each([
  ['a trap loses at once', {}, 'lost'],
  ['a trap can be taken back where the scene says so', { loses: { at: 1, back: 'mistake' } }, 'offered a revive'],
] as const)('%s, and the tip says why', async (_what, rule, outcome) => {
  const { level, player, leave } = await tryLevel({ ...scene, ...rule }, Level);
  await player.drag('propBox_6', 'plate');
  expect(await player.outcome()).toBe(outcome);
  expect((level as unknown as { tipHelper: ZcTipHelper }).tipHelper.show(1)).toBe('the trap');
  leave();
});

test('where the end judges, all goes on, and the tip tells of the first mistake', async () => {
  const { level, player, leave } = await tryLevel({ ...scene, loses: { at: 'end' } }, Level);
  for (const one of ['propBox_7', 'propBox_6']) await player.drag(one, 'plate');
  await allSteps(player);
  expect(await player.outcome()).toBe('lost');
  expect((level as unknown as { tipHelper: ZcTipHelper }).tipHelper.show(1)).toBe('the other trap');
  leave();
});

test('of a recipe no step comes early, and what is dropped in vain costs a try', async () => {
  class Recipe extends Level {
    protected override readonly isRecipe = true;
  }
  const rows = scene.data!.rows as readonly StepRow[];
  const data = { ...scene.data, rows: rows.map(row => (row.id === 1 ? { ...row, after: [2] } : row)) };
  const { player, leave } = await tryLevel({ ...scene, data, loses: { at: 2, back: 'mistake' } }, Recipe);
  for (let i = 0; i < 2; i++) await player.drag('propBox_1', 'plate');
  await player.revive();
  await player.drag('propBox_1', 'area_1');
  await player.revive();
  await player.tap('clickBox_2');
  await player.drag('propBox_1', 'area_1');
  expect(player.sees('propBox_1')).toBe(false);
  leave();
});

test('what is dropped on the hair is for the person, too', async () => {
  const hair = propBoxScene({
    ...{ id: 1, name: '', title: '', bubbles: { talk1: { at: [0, 0], who: '', voice: 'man' } }, lines: {} },
    steps: [{ id: 1 }],
    game: {
      mainRole: figure(person('man'), { at: [0, -300] }),
      area_1: area([230, 420], { at: [0, -90] }),
      hair: area([2, 2], { at: [0, 200] }),
      propBox_1: carried(undefined, { at: [300, -300], size: [40, 40] }),
    },
  });
  const { player, leave } = await tryLevel(hair, Level);
  await player.drag('propBox_1', 'hair');
  expect(await player.outcome()).toBe('won');
  leave();
});

/** Everybody gets what is carried; step 3 must not be forgotten, and loses nothing. */
const visits = propBoxScene({
  ...{ id: 1, name: '', title: '', bubbles: { talk1: { at: [0, 0], who: '', voice: 'man' } }, lines: {} },
  things: {
    apple: { what: 'pumpkin', at: [-250, -400] },
    hat: { what: 'chefHat', at: [0, -400], worn: true },
  },
  openers: { box: { by: 'double', was: 'carton', at: [250, -400], size: 100 } },
  steps: [
    { id: 1, tips: 'apple', takes: 'apple', acts: 'joy', says: ['talk1', '好', 1] },
    { id: 2, tips: 'hat', takes: 'hat', back: '我又来了' },
    {
      ...{ id: 3, tips: 'box', extra: true, errorTips: 'forgotten', resets: true },
      ...{ by: 'tap', at: [250, -200], was: 'gift', behind: 'box' },
    },
  ],
  game: { mainRole: figure(person('man', { slots: { hat: { look: 'chefHat' } } }), { at: [0, -100], scale: 0.5 }) },
});
class Visit extends VisitorLevelBase {}

test('whoever is served comes back, and what he wore is off him', async () => {
  const { level, player, leave } = await tryLevel(visits, Visit);
  const hat = () => (level as Visit).named('mainRole').get(Skeleton)!.slotAlpha('hat');
  const { x } = (level as Visit).named('mainRole');
  expect(hat()).toBe(1);
  await player.drag('hat', 'mainRole');
  await player.wait(3);
  expect([hat(), (level as Visit).named('mainRole').x]).toEqual([0, x]);
  leave();
});

test('what was changed in the room is as before after the visit', async () => {
  const { level, player, leave } = await tryLevel(visits, Visit);
  await player.doubleTap('box');
  await player.tap('old_3');
  const gift = (level as Visit).named('old_3');
  expect(gift.active).toBe(false);
  await player.wait(2);
  expect(gift.active).toBe(true);
  leave();
});

test.each([
  ['won with the step that must not be forgotten', true, 'won'],
  ['lost without it', false, 'lost'],
] as const)('it is %s', async (_what, isDone, outcome) => {
  const { player, leave } = await tryLevel(visits, Visit);
  if (isDone) {
    await player.doubleTap('box');
    await player.tap('old_3');
  }
  for (const thing of ['apple', 'hat'] as const) await player.drag(thing, 'mainRole');
  expect(await player.outcome()).toBe(outcome);
  leave();
});

test('of a queue the first one gets it and goes, and somebody tells what the second one in his place is like', async () => {
  const people = [1, 2].map(i => person('man', { hair: i === 1 ? 'short' : 'long' }));
  const queued = propBoxScene({
    ...{ id: 1, name: '', title: '', bubbles: { talk1: { at: [0, 0], who: '', voice: 'man' } } },
    lines: { ask_2: ['talk1', '轮到我了', 1], wish_1: ['talk1', '他爱吃南瓜', 1] },
    things: { apple: { what: 'pumpkin', at: [-250, -400] }, melon: { what: 'melon', at: [0, -400] } },
    steps: [
      { id: 1, tips: 'apple', takes: 'apple', acts: 'joy' },
      { id: 2, tips: 'melon', takes: 'melon' },
    ],
    game: {
      roleLayer: queue(people, i => ({ at: [i * 150, -100], scale: 0.5 })),
      area_role: area([100, 200], { at: [0, 0] }),
    },
  });
  const { level, player, leave } = await tryLevel(queued, Visit);
  const second = () => (level as Visit).named('role2');
  await player.drag('melon', 'area_role');
  await player.wait(2);
  expect([(level as Visit).named('role1').active, second().x]).toEqual([false, 0]);
  expect(player.reads('talk1')).toBe('轮到我了');
  await player.until(() => player.reads('talk1') === '他爱吃南瓜', 'nobody tells what he is like');
  await player.drag('apple', 'area_role');
  expect(await player.outcome()).toBe('won');
  expect(second().active).toBe(false);
  leave();
});

const BOWLS = 30309;

test('a bowl that is called done too early is a mistake from then on, and the tip says so', async () => {
  const { level, player, leave } = await visitLevel(BOWLS);
  const tip = () => (level as VisitorLevelBase).func_getTips();
  for (const thing of ['clue_1_1', 'clue_2_1', 'clue_3_1', 'okClickBox', 'food_1']) await player.tap(thing); // it is still empty at first
  expect(tip()).not.toContain('失误');
  await player.tap('okClickBox');
  expect(tip()).toContain('失误');
  leave();
});

test.each([
  ['chocolate', 29278, 'qiaokeli', [42, -217], 'area_gou'],
  ['insect spray', 29640, 'shachong', [94, -321], 'shenti'],
] as const)('%s harms nobody when it is let go beside him', async (_what, id, thing, beside, him) => {
  const { player, leave } = await visitLevel(id);
  await player.drag(thing, beside);
  await player.wait(4);
  expect(player.isOver).toBe(false);
  await player.drag(thing, him);
  expect(await player.outcome()).not.toBe('won');
  leave();
});
