import { expect, test } from 'vitest';
import { boxesMeet } from '../../../engine/geometry.ts';
import type { Player } from '../../../player/player.ts';
import { tryLevel, visitLevel } from '../../../player/trial.ts';
import { eventScene, touched } from './eventScene.scene.ts';
import { RegisterEventLevelBase } from './RegisterEventLevelBase.ts';

class Level extends RegisterEventLevelBase {
  protected override readonly boxes = { hat: { id: 1, tap: 50 }, tie: { id: 2, tap: 50 }, wig: { id: 3, tap: 50 } };
}
const at = (x: number) => touched([100, 100], { at: [x, 0] });

test('a mistake is told when all is done, and a revive goes back to before it', async () => {
  const scene = eventScene({
    id: 1,
    name: '',
    title: '',
    photo: true,
    loses: { at: 'end', back: 'first' },
    bubbles: {},
    lines: {},
    steps: [{ id: 1 }, { id: 2 }, { id: 3, trap: true, errorTips: 'not the wig' }],
    game: { hat: at(-200), tie: at(0), wig: at(200) },
  });
  const { player, leave } = await tryLevel(scene, Level);
  await player.tap('hat');
  await player.tap('wig');
  await player.tap('tie');
  await player.revive();
  expect(['hat', 'tie', 'wig'].map(thing => player.sees(thing))).toEqual([false, true, true]);
  expect(player.reads('labProgress')).toBe('10/20');
  await player.tap('tie');
  expect(await player.outcome()).toBe('won');
  leave();
});

test('a short swipe counts, and before the finger is lifted', async () => {
  class Swiped extends RegisterEventLevelBase {
    protected override readonly boxes = { hat: { id: 1, swipe: 'up' }, tie: { id: 2, tap: 50 } } as const;
  }
  const scene = eventScene({
    id: 1,
    name: '',
    title: '',
    photo: true,
    bubbles: {},
    lines: {},
    steps: [{ id: 1 }, { id: 2 }],
    game: { hat: at(-200), tie: at(0) },
  });
  const { player, leave } = await tryLevel(scene, Swiped);
  await player.drag('hat', [-200, 12], () => player.reads('labProgress') === '10/20');
  leave();
});

test.each<[string, (player: Player) => Promise<void>, string]>([
  ['the stone goes nowhere but to the left', player => player.swipe('stone_top', 'right'), '0/120'],
  ['a groom who stops short of the bride goes home', player => player.swipe('bridegroom', 'left', 110), '0/120'],
  ['a groom who comes near changes places with her', player => player.swipe('bridegroom', 'left', 130), '10/120'],
  ['one swipe makes the groomsman squat, and no more', player => player.swipe('gm_body_box', 'up', 300), '0/120'],
  ['a raised fan costs points', player => player.swipe('b_hand_box', 'up'), '-20/120'],
])('%s', async (_what, act, score) => {
  const { player, leave } = await visitLevel(22139);
  await act(player);
  await player.wait(1);
  expect(player.reads('labProgress')).toBe(score);
  leave();
});

test('a trap that loses has the last word', async () => {
  const { player, leave } = await visitLevel(24679);
  await player.drag('driver', 'oven');
  await player.wait(8);
  expect(player.reads('msg')).toBe('不修了，兄弟们，咱们去隔壁');
  leave();
});

test('what comes off comes off only the way that it wants', async () => {
  const { player, leave } = await visitLevel(24493);
  await player.swipe('juanfa_box', 'left');
  await player.wait(1);
  expect(player.reads('labProgress')).toBe('0/150');
  await player.swipe('juanfa_box', 'up');
  await player.wait(1);
  expect(player.reads('labProgress')).toBe('10/150');
  leave();
});

test('mum no longer sees what is pushed out of her picture, on whichever side', async () => {
  const { level, player, leave } = await visitLevel(24832);
  const room = level as unknown as RegisterEventLevelBase;
  await player.swipe('pisa', 'down');
  await player.swipe('before_9', 'right');
  await player.wait(1);
  const isInPicture = boxesMeet(room.named('pisa').worldBox(), room.named('frame').worldBox());
  expect([isInPicture, room.named('before_9').active]).toEqual([false, false]);
  leave();
});

test.each<[string, (player: Player) => Promise<void>]>([
  ['a wire in the water', player => player.swipe('dianxian', 'down')],
  [
    'too much air, though other things still help',
    async player => {
      await player.drag('xiguan', 'nv_box');
      await player.doubleTap('door_right_close');
      await player.drag('miehuqi', 'nv_box');
    },
  ],
])('%s gives her away', async (_what, act) => {
  const { player, leave } = await visitLevel(26271);
  await act(player);
  expect(await player.outcome()).toBe('lost');
  leave();
});

test('a pair that misses something is none yet, and becomes one where it sits', async () => {
  const { player, leave } = await visitLevel(27387);
  await player.drag('nv5', 'place8');
  await player.wait(1);
  expect(player.sees('right5')).toBe(false);
  await player.hold('drawerBox');
  await player.drag('fluteBox', 'nan5');
  expect(player.sees('right5')).toBe(true);
  leave();
});

test("at the start no two defenders are in each other's places, so that one change never puts two right", async () => {
  const { level, player, leave } = await visitLevel(27300);
  await player.wait(1);
  const { seats } = level as unknown as { readonly seats: readonly string[] };
  const round = [0];
  for (let at = Number(seats[0]!.slice(4)) - 1; at !== 0; at = Number(seats[at]!.slice(4)) - 1) round.push(at);
  expect(round).toHaveLength(8);
  leave();
});

test('after a revive every head is on a body of its own', async () => {
  const { level, player, leave } = await visitLevel(31793);
  const { seats } = level as unknown as { readonly seats: readonly string[] };
  for (let wrong = 0; wrong < 3; wrong++) {
    await player.wait(4);
    const to = seats.findIndex((head, i) => i > 0 && head !== 'faceBox_0' && seats[0] !== `faceBox_${i}`);
    await player.drag(seats[0]!, `place${to}`);
  }
  await player.revive();
  const places = seats.map(head => JSON.stringify(level.node.all().find(({ name }) => name === head)!.position));
  expect(new Set(places).size).toBe(9);
  leave();
});

test('let go over two frames, a portrait takes its own, or else the first', async () => {
  const { level, player, leave } = await visitLevel(27249);
  const { seats } = level as unknown as { readonly seats: readonly string[] };
  await player.drag('ren4', [110, 182]);
  await player.wait(1);
  expect(seats[2]).toBe('ren4');
  const other = seats.find((name, i) => i !== 4 && i !== 5 && !['ren2', 'ren3', 'ren4'].includes(name))!;
  await player.drag(other, [130, -42]);
  await player.wait(1);
  expect(seats[4]).toBe(other);
  leave();
});

test('who is in his own frame stays there while he still waits for his shovel', async () => {
  const { level, player, leave } = await visitLevel(27249);
  const { seats } = level as unknown as { readonly seats: readonly string[] };
  await player.drag('ren6', 'place0');
  await player.wait(1);
  await player.drag(seats[1]!, 'place0');
  await player.wait(1);
  expect([seats[0], player.sees('right1')]).toEqual(['ren6', false]);
  await player.drag('chanzi', 'ren6');
  expect(player.sees('right1')).toBe(true);
  leave();
});

test.each<[string, string, string, string]>([
  ['who helps nobody by changing places is counted', 'nv2', 'place4', '错误次数：1/5'],
  ['who comes to the right place without her partner is not', 'nv2', 'place2', ''],
  ['girls do not change places with boys', 'nv2', 'place1', ''],
  ['who is put back has not changed places', 'nv2', 'place0', ''],
])('%s', async (_what, who, place, count) => {
  const { player, leave } = await visitLevel(27496);
  await player.drag(who, place);
  await player.wait(1);
  expect(player.reads('lblWrong')).toBe(count);
  leave();
});

test('a line to the wrong half vanishes, one to the right half stays, and what is joined takes no other', async () => {
  const { player, leave } = await visitLevel(24175);
  await player.drag('question1', 'answer2');
  expect([player.sees('graphics'), player.sees('line1')]).toEqual([false, false]);
  await player.drag('question2', 'answer2');
  await player.drag('question1', 'answer2');
  expect([player.sees('line1'), player.sees('line2')]).toEqual([false, true]);
  leave();
});

test('a wrong answer costs a heart, and the same question comes again', async () => {
  const { player, leave } = await visitLevel(24755);
  await player.until(() => player.sees('c1'), 'nobody asks');
  const question = player.reads('man_talk');
  await player.tap('c2');
  await player.until(() => player.sees('c1'), 'nobody asks');
  expect(player.reads('man_talk')).toBe(question);
  leave();
});

test('whoever has changed places is carried home to the new one', async () => {
  const { player, level, leave } = await visitLevel(26171);
  const x = () => (level as RegisterEventLevelBase).dict.get('banlang_box')!.x;
  const before = x();
  await player.tap('banniang_shou_box');
  await player.drag('banlang_box', 'banniang_box');
  await player.wait(1);
  expect(x()).toBe(-before);
  await player.drag('banlang_lian_box', 'banniang_box');
  await player.wait(1);
  expect(x()).toBe(-before);
  leave();
});

test('what is dropped on a shut door comes back, and elsewhere it stays', async () => {
  const { player, leave } = await visitLevel(29529);
  const place = () => player.looksAt('maskNode').find(({ name }) => name === 'come1')!;
  await player.until(() => player.sees('come1'), 'nothing comes');
  await player.wait(1);
  const { x, y } = place();
  await player.drag('come1', 'doorBox');
  await player.wait(1);
  expect(place()).toMatchObject({ x, y });
  await player.drag('come1', [200, -570]);
  await player.wait(1);
  expect(place().x).toBeCloseTo(200, -1);
  leave();
});

test('whoever is found out has left before the next one gives himself away', async () => {
  const { player, leave } = await visitLevel(27378);
  await player.drag('pingguo', 'weiren_box');
  await player.until(() => player.reads('msg') === '父皇这张脸，我卖得最好', 'nobody gives himself away');
  expect(player.sees('p5')).toBe(false);
  leave();
});
