/*
 * Plays a small door scene with a simulated player and checks what is seen, what is said and how
 * it ends. The scene is built once and shared, while the level is started anew for each visit, so
 * no deed of one test reaches the next; a visit is closed with leave. Deeds are drags, swipes and
 * taps on named nodes, where area_N takes the thing for step N and old_N is its picture before the
 * step is done.
 */
import { expect, test } from 'vitest';
import { quickHands } from '../../../player/play.ts';
import type { Player } from '../../../player/player.ts';
import { tryLevel, visitLevel } from '../../../player/trial.ts';
import { DoorCheckLevelBase } from './DoorCheckLevelBase.ts';
import { doorScene } from './doorCheck.scene.ts';

const size = 100;
/**
 * Steps without "takes" or "by", here 1, 4, 5 and 6, want an umbrella from the tray. No "letsIn"
 * is given, so doorScene takes the id of the last step, 6, as the door. The order of the steps
 * therefore matters.
 */
const scene = doorScene({
  id: 1,
  name: '',
  title: '',
  bubbles: {},
  lines: {
    no_1: ['', '先开灯', 1],
    no_2: ['', '帽子呢', 1],
    lose: ['', '乱', 1],
    lose_3: ['', '窗帘呢', 1],
    lose_4: ['', '花呢', 1],
    lose2: ['', '走了', 1],
    nearly: ['', '差一点', 1],
    win: ['', '好', 1],
  },
  tray: { what: 'icon:umbrella', count: 6 },
  scene: {},
  openers: { gui: { by: 'double', was: 'wardrobe', at: [-250, 200], size, after: 1 } },
  things: { mao: { what: 'icon:top-hat', at: [-100, 200], behind: 'gui' } },
  steps: [
    { id: 1, tips: '拖动伞到灯', at: [-250, 0], was: 'lamp' },
    { id: 2, tips: '双击打开柜子，拖动帽子到狗', at: [0, 0], was: 'icon:dog', takes: 'mao', after: [1, 3] },
    { id: 3, tips: '下滑窗帘', at: [150, 200], was: 'curtains', by: 'down' },
    { id: 4, tips: '拖动伞到花', at: [250, 0], was: 'vase', trap: '花还没浇', unless: 1 },
    { id: 5, at: [0, -250], was: 'icon:cat', trap: '猫跑了', atOnce: true, ends: 2 },
    { id: 6, tips: '拖动伞到门', at: [200, -250], size: 300, was: 'palaceGate', area: [40, 100, { at: [310, -250] }] },
  ],
});
class Level extends DoorCheckLevelBase<typeof scene> {
  /** Steps to which the hand of a tip can lead. */
  get ways() {
    // Steps 2, 4 and 5 are not asked for, so a result of [1, 3] says nothing about them.
    return [1, 3, 6].filter(step => this.wayTo(step));
  }
  /** Said at the door when only these are missing. */
  lineAtDoor(...missing: readonly number[]) {
    return this.lineForEarly(6, missing);
  }
}

/**
 * Hands the visit over only once touches are taken, so that the first deed of a test counts.
 */
const begin = async () => {
  const visit = await tryLevel(scene, Level);
  await visit.player.until(() => visit.level.takesTouches === true, 'it does not begin');
  return visit;
};
const sees = (player: Player, ...things: string[]) => things.map(thing => player.sees(thing));

// Wins with three umbrellas, for steps 1, 4 and 6, and the hat for step 2. Step 4 comes after step
// 1 here, so its trap isn't sprung, and step 5 is left undone because it is only a trap.
test('things come to light and places open when the scene says so, and then the level is won', async () => {
  const { player, leave } = await begin();
  await player.doubleTap('gui'); // it is dark
  expect(sees(player, 'gui', 'mao', 'old_2')).toEqual([true, false, true]);
  await player.drag('gold1', 'area_1');
  await player.doubleTap('gui');
  await player.drag('mao', 'area_2'); // the dog doesn't see it yet
  await player.wait(1);
  expect(sees(player, 'gui', 'mao', 'old_2')).toEqual([false, true, true]);
  await player.swipe('old_3', 'down');
  await player.drag('gold2', 'area_2'); // an umbrella is no hat
  await player.wait(1);
  expect(sees(player, 'gold2', 'area_2')).toEqual([true, true]);
  await player.drag('mao', 'area_2');
  await player.drag('gold2', 'area_4');
  await player.drag('gold3', 'area_6');
  expect(await player.outcome()).toBe('won');
  leave();
});

test('whoever only touches the door hears what is still missing, and the last thing left moves by itself', async () => {
  const { player, level, leave } = await begin();
  const node = (name: string) => (level as Level).dict.get(name)!;
  expect((level as Level).lineAtDoor(1, 2)).toBe('no_2'); // the hat waits for the lamp
  await player.drag('gold1', 'area_1');
  await player.doubleTap('gui');
  await player.drag('gold2', 'area_4');
  await player.swipe('old_3', 'down');
  // Pressed and let go without a move, so no umbrella is brought to the door. Steps 1, 3 and 4 are
  // done by now, which leaves the hat as the one thing to name.
  quickHands.down(node('area_6').worldMiddle);
  quickHands.up();
  await player.wait(0.5);
  expect(player.reads('msg')).toBe('帽子呢');
  const moves = new Set<number>();
  // The set grows with every new scale that is read. More than two values are wanted, because a
  // single jump would give just two.
  await player.until(() => moves.add(node('mao').scaleX).size > 2, 'it does not move');
  leave();
});

test('beside its place a door takes nothing too early, and the last thing wherever it is seen', async () => {
  const { player, level, leave } = await begin();
  const node = (name: string) => (level as Level).dict.get(name)!;
  // Lets go 30 inside the left edge of the door's picture. That is still on the picture, which is
  // centred at 200, but beside the area, which is 40 wide around 310.
  const dropOnEdge = async (thing: string) => {
    const { x, y, height } = node('old_6').worldBox();
    quickHands.down(node(thing).worldMiddle);
    quickHands.move({ x: x + 30, y: y + height / 2 });
    quickHands.up();
    await player.wait(1);
  };
  await player.drag('gold1', 'area_1');
  await dropOnEdge('gold2');
  expect(sees(player, 'gold2', 'area_6')).toEqual([true, true]);
  await player.doubleTap('gui');
  await player.swipe('old_3', 'down');
  await player.drag('mao', 'area_2');
  await player.drag('gold2', 'area_4');
  // Only the door is left now, so the same drop that sent gold2 back is taken.
  await dropOnEdge('gold3');
  expect(await player.outcome()).toBe('won');
  leave();
});

test('a trap loses at once, or in the end when it came before its step', async () => {
  const atOnce = await begin();
  await atOnce.player.drag('gold1', 'area_5');
  expect(await atOnce.player.outcome()).toBe('lost');
  expect((atOnce.level as Level).func_getTips()).toBe('猫跑了');
  atOnce.leave();

  const { player, level, leave } = await begin();
  expect((level as Level).ways).toEqual([1, 3]);
  await player.drag('gold1', 'area_4');
  expect((level as Level).ways).toEqual([6]); // nothing else helps any more
  // Doing step 1 afterwards doesn't undo the trap of step 4: the end is still lost, and with the
  // trap's own text.
  await player.drag('gold2', 'area_1');
  await player.drag('gold3', 'area_6');
  expect(await player.outcome()).toBe('lost');
  expect((level as Level).func_getTips()).toBe('花还没浇');
  leave();
});

// With only area_1 done, 3 and 4 are missing and 2 waits for 3, which gives "nearly". With area_4
// done as well, 3 alone counts, and its own line lose_3 is said.
test.each([
  ['two things are missing, and what waits for one of them', ['area_1'], '差一点'],
  ['one thing is missing, and what waits for it', ['area_1', 'area_4'], '窗帘呢'],
  ['nothing is done', [], '乱'],
  ['a trap has a line of its own', ['area_4', 'area_1'], '花呢'],
])('the whole losing end is played, when %s', async (_, areas, line) => {
  const { player, leave } = await begin();
  for (const [i, area] of areas.entries()) await player.drag(`gold${i + 1}`, area);
  // The rows use up gold2 at most, so gold5 is still there for the door in each of them.
  await player.drag('gold5', 'area_6');
  for (const said of [line, '走了']) await player.until(() => player.reads('msg') === said, `"${said}" is not said`);
  expect(await player.outcome()).toBe('lost');
  leave();
});

test('a door opened too early names the first step that is missing', async () => {
  const { player, level, leave } = await visitLevel(28824);
  await player.drag('gold1', 'area_1');
  await player.drag('gold2', 'area_15');
  expect(await player.outcome()).toBe('lost');
  // A missing step is told under a heading and a line break, while the text of a trap stands bare.
  expect((level as Level).func_getTips()).toBe('缺少步骤：\n拖动月亮到公鸡');
  leave();
});

test('where the last one is handed out, whichever is touched, it goes home or is used up in place of that', async () => {
  const visit = await tryLevel({ ...scene, data: { ...scene.data, handsOut: 'last' } } as typeof scene, Level);
  const { player, leave } = visit;
  await player.until(() => visit.level.takesTouches === true, 'it does not begin');
  const last = () => player.looksAt('gold').at(-1);
  const home = last();
  await player.drag('gold1', 'old_3'); // the curtain wants no umbrella
  await player.wait(1);
  expect(last()).toEqual(home);
  await player.drag('gold1', 'old_3');
  // No wait comes before this drag, so the thing is caught on its way back. Gold1 is named both
  // times, yet gold6 is the one that is used up.
  await player.drag('gold1', 'area_1'); // while it is on its way home
  expect(sees(player, 'gold1', 'gold6', 'area_1')).toEqual([true, false, false]);
  leave();
});

test('where the first one is handed out, the others stay where they lie', async () => {
  const visit = await tryLevel({ ...scene, data: { ...scene.data, handsOut: 'first' } } as typeof scene, Level);
  const { player, leave } = visit;
  await player.until(() => visit.level.takesTouches === true, 'it does not begin');
  // The first place is left out, because gold1 goes although gold6 is dragged. The five that
  // remain must match their old looks exactly.
  const [, ...others] = player.looksAt('gold');
  await player.drag('gold6', 'area_1');
  expect(sees(player, 'gold1', 'gold6')).toEqual([false, true]);
  expect(player.looksAt('gold')).toEqual(others);
  leave();
});
