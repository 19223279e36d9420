import { expect, test } from 'vitest';
import type { Player } from '../../../player/player.ts';
import { tryLevel, visitLevel } from '../../../player/trial.ts';
import { group } from '../../../workshop/kit/scene.ts';
import carrying from './Level-26177.scene.ts';
import Level26177 from './Level-26177.ts';
import { SceneScoreLevelBase } from './SceneScoreLevelBase.ts';
import { sceneScoreScene, touched } from './sceneScore.scene.ts';

class Level extends SceneScoreLevelBase {
  protected override readonly loses = { at: 'end' } as const;
  protected override readonly boxes = {
    hat: { id: 1, swipe: 'up' },
    shoe: { id: 2, tap: 15 },
    door: { swipe: 'left', does: () => this.goTo(2) },
    trap: { tap: 15, does: () => void this.mistake('the trap') },
    lamp: { id: 3, tap: 15 },
  } as const;
}

const thing = (x: number, y: number) => touched([100, 100], { at: [x, y] });
const scene = sceneScoreScene({
  id: 1,
  name: '',
  title: '',
  bubbles: {},
  lines: {},
  steps: [
    { id: 1, says: ['', '帽子', 3] },
    { id: 2, says: ['', '鞋子', 3] },
    { id: 3 },
    { id: 9, extra: true, errorTips: 'the trap' },
  ],
  game: {
    scene: group({
      first: { ...group({ door: thing(-200, 0) }, { name: '1' }) },
      second: group({ lamp: thing(200, 0) }, { name: '2' }),
    }),
  },
  boxes: { hat: thing(-200, 200), shoe: thing(0, 200), trap: thing(200, 200) },
});

test('each step counts, also when the next one cuts its line short', async () => {
  const { player, leave } = await tryLevel(scene, Level);
  await player.swipe('hat', 'up', 18); // too short
  expect(player.sees('hat')).toBe(true);
  await player.swipe('hat', 'up', 40);
  await player.tap('shoe');
  expect(player.reads('labProgress')).toBe('20/30');
  await player.swipe('door', 'left');
  await player.tap('lamp'); // in the second scene
  expect(await player.outcome()).toBe('won');
  leave();
});

test('a wrong thing lets play go on, and the end is a bad one', async () => {
  const { level, player, leave } = await tryLevel(scene, Level);
  await player.tap('trap');
  expect((level as Level).func_getTips()).toBe('the trap');
  await player.swipe('hat', 'up');
  await player.tap('shoe');
  await player.swipe('door', 'left');
  await player.tap('lamp');
  expect(await player.outcome()).toBe('lost');
  leave();
});

test.each<[string, number, (player: Player) => Promise<void>, string]>([
  [
    'a phone for grandma is too much',
    25749,
    async player => {
      await player.drag('shouji', 'nainai_box');
    },
    '手机',
  ],
  [
    'paint on a dirty car ruins it',
    27152,
    async player => {
      for (const tool of [9, 10, 11, 12]) await player.drag(`item${tool}`, 'hole_box');
      await player.drag('item13', 'bodywork');
    },
    '毛巾',
  ],
])('%s, and the tip says why', async (_what, id, act, tip) => {
  const { level, player, leave } = await visitLevel(id);
  await act(player);
  expect(await player.outcome()).toBe('lost');
  expect((level as SceneScoreLevelBase).func_getTips()).toContain(tip);
  leave();
});

test('a tool in a wrong place is answered as it flies home', async () => {
  const { player, leave } = await visitLevel(27407);
  await player.drag('item15', 'wall_box');
  await player.until(() => player.sees('nv_talk'), 'grandma says nothing');
  leave();
});

test('any ghost of the row takes what scares them, but not what is only pushed a little before them', async () => {
  const { level, player, leave } = await visitLevel(26842);
  await player.swipe('door', 'left');
  const { dict } = level as SceneScoreLevelBase;
  const { x, y } = level.node.toLocal(dict.get('guardian')!.worldMiddle);
  await player.drag('guardian', [x - 20, y]);
  await player.wait(1);
  expect(player.reads('labProgress')).toBe('0/80');
  await player.drag('guardian', 'nvguiParent');
  await player.until(() => player.reads('labProgress') === '10/80', 'nobody is scared');
  leave();
});

test('the tray can be scrolled by the card of a tool that is still on its way home', async () => {
  const { level, player, leave } = await visitLevel(27407);
  await player.until(() => player.sees('tray'), 'it does not begin');
  await player.wait(2); // the end of the tray is shown first
  const { dict } = level as SceneScoreLevelBase;
  const cards = dict.get('card_item4')!.parent!;
  const [first] = cards.children.toSorted((one, other) => one.x - other.x);
  const { x, y } = level.node.toLocal(first!.worldPosition);
  const before = cards.x;
  await player.drag(first!.name.replace('card_', ''), [0, 400]);
  await player.slide([x, y], [x - 200, y]);
  expect(cards.x).toBeLessThan(before);
  leave();
});

test('whoever takes a tool that would ruin the work is warned, and only as long as it would', async () => {
  const { player, leave } = await visitLevel(27166);
  const isWarned = async () => {
    await player.wait(8); // until nobody speaks
    await player.drag('item12', 'nan_talk', () => true);
    await player.wait(0.5);
    return player.reads('nan_talk').includes('瓦可沉了');
  };
  await player.drag('item11', 'roof_box');
  expect(await isWarned()).toBe(true);
  await player.drag('item5', 'pillar_box');
  expect(await isWarned()).toBe(false);
  leave();
});

test('what is made joins the tray when all of it has been done', async () => {
  const { player, leave } = await visitLevel(27165);
  for (const tool of [1, 2, 3]) await player.drag(`item${tool}`, 'ground');
  expect(player.sees('item13')).toBe(false);
  await player.drag('item4', 'ground');
  await player.wait(1);
  expect(player.sees('item13')).toBe(true);
  leave();
});

test('the way to a part of the work brings no points', async () => {
  const { level, player, leave } = await visitLevel(27166);
  for (const tool of [8, 9]) await player.drag(`item${tool}`, 'tub_box');
  await player.free();
  expect((level as SceneScoreLevelBase).curScore).toBe(0);
  for (const tool of [7, 10]) await player.drag(`item${tool}`, 'wall_box');
  await player.free();
  expect((level as SceneScoreLevelBase).curScore).toBe(20);
  leave();
});

test('the fifth thing carries a weak man off, and a revive puts him back on his feet', async () => {
  const scene = { ...carrying, loses: { at: 1, back: 'mistake' } } as const;
  const { level, player, leave } = await tryLevel(scene, Level26177);
  const nan = (level as SceneScoreLevelBase).dict.get('nan')!;
  const { y } = nan;
  for (const thing of ['plant', 'bin', 'monitor', 'chair']) await player.drag(thing, 'nan');
  expect([nan.y, (level as SceneScoreLevelBase).curScore]).toEqual([y, 40]);
  await player.drag('iron', 'nan');
  await player.until(() => nan.y > y + 500, 'he stays on the ground');
  await player.revive();
  expect(nan.y).toBe(y);
  await player.swipe('drawer_box', 'down');
  await player.drag('protein_powder', 'nan');
  await player.drag('iron', 'nan');
  expect((level as SceneScoreLevelBase).curScore).toBe(50); // strength itself brings none
  leave();
});
