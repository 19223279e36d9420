/*
 * Plays the levels' helpers against the engine's own stage: touches enter at the root by their
 * place, and time passes in frames that the tests step by hand. The helpers at the top build
 * square nodes, move a finger and let time go by; the tests then compare what was called and how
 * the nodes look. Because handlers and nodes pile up on the shared stage, it is reset before each
 * test. The last test steps the engine's clock itself, since it has promises to wait for.
 */
import { beforeEach, describe, expect, test, vi } from 'vitest';
import { clock } from '../../engine/clock.ts';
import { onError } from '../../engine/errors.ts';
import { events } from '../../engine/events.ts';
import { readSkeleton } from '../../engine/figure/read.ts';
import { Node } from '../../engine/node.ts';
import { Skeleton } from '../../engine/skeleton.ts';
import { stage } from '../../engine/stage.ts';
import { fingers } from '../../engine/touch.ts';
import { turnWheelAt } from '../../engine/widgets/index.ts';
import { retry } from '../services/retry.ts';
import { PictureWindow } from '../stagecraft/PictureWindow.ts';
import { ZcTipHelper } from '../stagecraft/ZcTipHelper.ts';
import { doubleFingerScaleCtl } from './component/doubleFingerScale/doubleFingerScaleCtl.ts';
import { TipReviveData } from './component/TipReviveData.ts';
import { tapEffecter } from './component/tapEffecter.ts';
import * as LevelUtil from './LevelUtil.ts';
import * as LevelUtils from './LevelUtils.ts';
import { levelFailEvent } from './levelRevive/levelReviveHelper.ts';
import { TouchEvent } from './touch/TouchEvent.ts';

// Without the handler that throws on, an error reported to the engine could pass unnoticed while a
// test goes on.
beforeEach(() => {
  stage.reset();
  onError(error => {
    throw error;
  });
});

type Place = readonly [x: number, y: number];
/** Places are relative to the middle of the screen. */
const at = ([x, y]: Place) => ({ x: x + stage.width / 2, y: y + stage.height / 2 });
/**
 * The finger comes down on a place, not on a node, so the search for what lies there is tested
 * too.
 */
const press = (id: number, place: Place) => fingers.start(stage.root, id, at(place));
/**
 * The first place is where the finger comes down, the others are moves. A single place therefore
 * makes a tap.
 */
const drag = (...places: [Place, ...Place[]]) => {
  press(1, places[0]);
  for (const place of places.slice(1)) fingers.move(1, at(place));
  fingers.end(1);
};
/**
 * At the default size a node in the middle reaches 50 to either side: a finger at 49 is on it, one
 * at 55 is beside it.
 */
const box = (name: string, size = 100, parent = stage.root) =>
  Object.assign(parent.add(new Node(name)), { width: size, height: size });
/**
 * Rounding keeps a product such as 3.1 * 60 from giving one frame too many when it comes out
 * slightly above 186.
 */
const wait = (seconds: number) => {
  for (let t = 0; t < Math.round(seconds * 60); t++) stage.step(1 / 60);
};

describe('LevelUtil', () => {
  // Of the first four touches three are taps: moves of 0, about 14 and 6 units pass, the last of
  // them even though it ends outside the node. The move of 80 stays inside and is still refused,
  // so distance decides. With `true` as third argument the same move counts, which makes four.
  test('a tap is told each time, by the latest action only, and not when the finger wandered', () => {
    const [node, first, second] = [box('clue'), vi.fn(), vi.fn()];
    LevelUtil.onClickEvent(node, first);
    LevelUtil.onClickEvent(node, second);
    drag([0, 0]);
    drag([0, 0], [10, 10]);
    drag([49, 0], [55, 0]); // trembles over the edge
    drag([-40, 0], [40, 0]);
    expect([first.mock.calls.length, second.mock.calls.length]).toEqual([0, 3]);
    LevelUtil.onClickEvent(node, second, true);
    drag([-40, 0], [40, 0]);
    expect(second).toHaveBeenCalledTimes(4);
  });

  // The 300 units lead far off the node, yet move and end arrive, and no tap is told.
  test('a drag ends even when the finger leaves the node; cleared handlers are silent', () => {
    const node = box('card');
    const said: string[] = [];
    const handlers = (who: string) => ({
      sFunc: () => void said.push(`${who} start`),
      mFunc: () => void said.push(`${who} move`),
      eFunc: () => void said.push(`${who} end`),
    });
    LevelUtil.onClickEvent(node, () => void said.push('tap'));
    LevelUtil.touchEvent(node, handlers('a'));
    drag([0, 0], [300, 0]);
    drag([0, 0]);
    // `splice` empties the list as it reads it, so the last expectation sees just what came after
    // `clearEvent`: neither the tap nor the handlers of "a".
    expect(said.splice(0)).toEqual(['a start', 'a move', 'a end', 'a start', 'tap', 'a end']);
    LevelUtil.clearEvent(node);
    LevelUtil.touchEvent(node, handlers('b'));
    drag([0, 0]);
    expect(said).toEqual(['b start', 'b end']);
  });

  test('an action runs at the end of every round, until the next animation asks for none', () => {
    const node = box('cat');
    // The one event at a second makes a round last a second. The wait of 3.1 seconds goes a little
    // past the third end, so that the count doesn't hang on the very last frame.
    const events = [{ time: 1, name: 'ends' }];
    node.put(new Skeleton(), {
      data: readSkeleton({ bones: [], animations: { idle: { events }, run: { events } } }),
    });
    const done = vi.fn();
    LevelUtil.playSpineCallBack(node, 'idle', true, done);
    wait(3.1);
    expect(done).toHaveBeenCalledTimes(3);
    // The new animation has rounds of the same length, so an action left over from "idle" would be
    // called three times more.
    LevelUtil.playSpineCallBack(node, 'run', true);
    wait(3);
    expect(done).toHaveBeenCalledTimes(3);
  });

  test('numbers and lists', () => {
    // Collects the different results of 200 draws, enough that a possible value is practically
    // sure to turn up. This shows that the upper end is left out by LevelUtil's `getRandomInt` and
    // included by that of LevelUtils.
    const seen = (draw: () => number) => [...new Set(Array.from({ length: 200 }, draw))].sort();
    expect(seen(() => LevelUtil.getRandomInt(1, 3))).toEqual([1, 2]);
    expect(seen(() => LevelUtils.getRandomInt(0, 1))).toEqual([0, 1]);
    const list = [1, 2, 3, 4];
    expect(LevelUtil.fisherYatesShuffle(list)).toBe(list);
    expect([...list].sort()).toEqual([1, 2, 3, 4]);
    // Follows the places from 0 until one leads back to 0, and counts the steps: [1, 0, 3, 4, 2]
    // would give 2. Sattolo's shuffle makes a single ring of the whole list, so the count must be
    // 5 in all draws.
    const roundOf = (places: readonly number[], at = 0): number => (places[at] ? 1 + roundOf(places, places[at]) : 1);
    expect(seen(() => roundOf(LevelUtil.sattoloShuffle([0, 1, 2, 3, 4])))).toEqual([5]);
    const data = { rows: [{ id: 1 }] };
    LevelUtil.deepCopy(data).rows[0]!.id = 2;
    expect(data.rows[0]!.id).toBe(1);
  });

  test('a node finds the place of another under a parent of its own', () => {
    const [far, near] = [box('far'), box('near')];
    // The parents differ in place, scale and turn, so a position copied over as it is would miss.
    // The target stands at 200 + 40 * 0.5 = 220 to the right of the middle, and the comparison is
    // made in world places.
    Object.assign(far, { x: 200, y: 50, scale: 0.5 });
    Object.assign(near, { x: -100, angle: 90 });
    const [target, node] = [box('target', 10, far), box('node', 10, near)];
    target.x = 40;
    node.position = LevelUtil.convertPosition(target, node);
    expect(LevelUtil.getDistance(LevelUtil.getWorldPos(node), LevelUtil.getWorldPos(target))).toBeCloseTo(0);
  });
});

describe('components', () => {
  // The longer side of the move names the direction, with y growing upwards. The last row goes
  // equally far both ways and tells nothing.
  test.each([
    ['moveLeft', [-60, 20]],
    ['moveRight', [60, -20]],
    ['moveUp', [20, 60]],
    ['moveDown', [-20, -60]],
    [undefined, [20, 20]],
  ] as const)('%s', (expected, to) => {
    const said: string[] = [];
    const touch = box('drawer').put(new TouchEvent());
    for (const way of ['moveLeft', 'moveRight', 'moveUp', 'moveDown'] as const) touch[way] = () => void said.push(way);
    drag([0, 0], to);
    expect(said).toEqual(expected ? [expected] : []);
  });

  test('a picture window waits two seconds, then closes when it may, and nothing behind it is touched', () => {
    const behind = vi.fn();
    LevelUtil.onClickEvent(box('behind'), behind);
    const node = box('window');
    const bg = box('bg', 600, node);
    node.active = false;
    const picture = node.put(new PictureWindow());
    const close = vi.fn();
    let mayClose = false;
    // The second round shows that the window can be opened again and that its earlier closing left
    // no listener behind, which would call `close` twice.
    for (const round of [1, 2]) {
      picture.ShowPW2(close, () => mayClose);
      wait(1.9);
      drag([0, 0]);
      wait(0.2);
      // Set after the early tap on purpose: in the second round `mayClose` is still true from the
      // first, so at 1.9 seconds the waiting time alone keeps the window open.
      mayClose = false;
      drag([0, 0]);
      expect([node.active, close.mock.calls.length]).toEqual([true, round - 1]);
      mayClose = true;
      drag([0, 0]);
      expect([node.active, close.mock.calls.length, bg.hears('touchEnd')]).toEqual([false, round, false]);
    }
    expect(behind).not.toHaveBeenCalled();
  });

  test.each([0, 1])('a node gives way under the finger and comes back, effect %i', radio => {
    const node = box('button');
    node.put(new tapEffecter(), { radio });
    const look = () => [node.color, node.scaleX];
    const rest = look();
    press(1, [0, 0]);
    // Six frames, longer than the 0.08 seconds that the scale effect takes each way.
    wait(0.1);
    expect(look()).not.toEqual(rest);
    fingers.end(1);
    wait(0.1);
    expect(look()).toEqual(rest);
  });

  test('whoever hears of the end of a touch sees the button at rest, also after it was hidden', () => {
    const node = box('button');
    node.put(new tapEffecter());
    const rest = node.color;
    const seen: string[] = [];
    node.on('touchEnd', () => void seen.push(node.color), node);
    for (const isHidden of [false, true]) {
      // In the second round this hides the button and shows it again. A component that listened
      // anew on being shown would now come after the listener above, which would then see the
      // pressed colour.
      node.active = !isHidden;
      node.active = true;
      press(1, [0, 0]);
      fingers.end(1);
    }
    expect(seen).toEqual([rest, rest]);
  });
});

describe('doubleFingerScaleCtl', () => {
  /** A view of 700 on a picture of 1400. */
  function explore(set: Partial<doubleFingerScaleCtl> = {}) {
    const level = box('level');
    const told: string[] = [];
    // The calls are put on the level, the parent of the view, because the control looks for them
    // from its own node upwards.
    const watcher = level.put(new TouchEvent());
    for (const call of ['singleTouchCb', 'imgScaleCb', 'touchEndCb']) {
      Object.assign(watcher, { [call]: () => void told.push(call) });
    }
    const view = box('view', 700, level);
    const map = box('map', 1400, view);
    const control = view.put(new doubleFingerScaleCtl(), { map, minScale: 0.5, ...set });
    return { control, map, told };
  }

  test('one finger moves the picture, which always covers its view', () => {
    const { map } = explore();
    drag([0, 0], [6, 0]);
    // Six units are within `moveOffset`, which is 10, so the picture doesn't follow yet.
    expect(map.x).toBe(0);
    drag([0, 0], [100, -50]);
    expect(map.position).toEqual({ x: 100, y: -50 });
    // The picture would go from 100 to 700, but it is twice as wide as the view and stops where
    // its edge meets the view's: (1400 - 700) / 2 = 350.
    drag([-300, 0], [300, 0]);
    expect(map.position).toEqual({ x: 350, y: -50 });
  });

  test('what lies between two fingers stays there, within the limits', () => {
    const { map, told } = explore();
    press(1, [100, 0]);
    press(2, [200, 0]);
    const held = map.toLocal(at([150, 0]));
    // The fingers part from 100 to 125 and then to 150, so the factors 1.25 and 1.2 make 1.5.
    // Their middle goes to 137.5 and returns to 150, and the held place with it.
    fingers.move(1, at([75, 0]));
    fingers.move(2, at([225, 0]));
    expect(map.scale).toBeCloseTo(1.5);
    expect(map.toWorld(held).x).toBeCloseTo(at([150, 0]).x);
    // Now 5 units apart, the fingers ask for a thirtieth of the scale, and `minScale` stops it at
    // 0.5. There the picture is just as large as the view, which leaves it no place but the
    // middle.
    fingers.move(1, at([220, 0]));
    expect([map.scale, map.x, map.y]).toEqual([0.5, 0, 0]);
    fingers.end(1);
    fingers.end(2);
    // The second finger begins no new touch, and lifting the first ends none: start and end are
    // told once, around three moves.
    expect(told).toEqual(['singleTouchCb', 'imgScaleCb', 'imgScaleCb', 'imgScaleCb', 'touchEndCb']);
  });

  test('the mouse wheel zooms around its place', () => {
    const { map, told } = explore();
    const held = map.toLocal(at([100, 50]));
    // Turning by -200 multiplies the scale by exp(0.4), about 1.49, which stays below `maxScale`,
    // so no limit disturbs the held place.
    turnWheelAt(at([100, 50]), 0, -200);
    expect(map.scale).toBeGreaterThan(1.2);
    expect(map.toWorld(held).x).toBeCloseTo(at([100, 50]).x);
    expect(told).toEqual(['imgScaleCb']);
  });

  test('what lies beside the view is brought into it, as far as the picture reaches', () => {
    const { control, map } = explore();
    const [near, far] = [box('near', 10, map), box('far', 10, map)];
    far.x = 600;
    // The near thing is in the middle, within the 224 units (0.32 * 700) that count as clear. The
    // far one would need the picture at -600, but its edge allows -350.
    expect([control.show(near), control.show(far)]).toEqual([false, true]);
    wait(0.1);
    expect(map.x).toBe(-350);
  });

  test('a locked picture stays, taps in it arrive, and a new scene starts afresh', () => {
    const { control, map } = explore({ locked: true, defaultScaling: 0.85 });
    const [clue, found] = [box('clue', 100, map), vi.fn()];
    LevelUtil.onClickEvent(clue, found);
    // This drag neither moves the locked picture nor counts as a tap on the clue; the touch
    // without a move below does count.
    drag([0, 0], [200, 0]);
    expect([map.x, found.mock.calls.length]).toEqual([0, 0]);
    drag([0, 0]);
    expect(found).toHaveBeenCalledOnce();
    control.locked = false;
    drag([0, 0], [200, 0]);
    control.resetMap();
    expect([map.x, map.scale]).toEqual([0, 0.85]);
  });
});

describe('ZcTipHelper', () => {
  // Ids come as numbers and as text, and one row has no tip. Both cases matter below.
  const rows = [
    { id: 1, tips: '打开冰箱' },
    { id: '2', tips: '' },
    { id: 3, tips: '叫醒小猫' },
  ];

  test('tells the next step, then the one after it, then nothing', () => {
    const helper = new ZcTipHelper();
    const used = vi.fn();
    events.on('zc_tips_delete', used);
    helper.initWordTip(rows);
    // The argument says how many tips may be told at most; the row without text is skipped.
    expect([helper.show(1), helper.show(Number.MAX_SAFE_INTEGER)]).toEqual(['打开冰箱', '打开冰箱\n叫醒小猫']);
    // "1" and 1 are the same id, so the second call changes nothing. Row 2 has no tip but is still
    // noted and announced, which makes two events. The ids are kept in the form in which they were
    // given.
    helper.delete('1');
    helper.delete(1);
    helper.delete(2);
    expect([helper.show(1), helper.idList, helper.delete_ids, used.mock.calls.length]).toEqual([
      '叫醒小猫',
      [3],
      ['1', 2],
      2,
    ]);
    helper.delete(3);
    expect(helper.show(1)).toBe('');
  });

  test('after a wrong step it only says what went wrong; a revive sets it up again', () => {
    const helper = new ZcTipHelper();
    const host = vi.fn();
    events.on('level_setFailTips', host);
    // Taken before the tips are set and compared until the end: the helper has to refill this same
    // array, as others may hold on to it. Sorting is done on a copy for that reason.
    const list = helper.idList;
    helper.initWordTip(rows, true);
    expect([helper.tips, [...list].sort()]).toEqual([
      ['打开冰箱', '叫醒小猫'],
      [1, 3],
    ]);
    helper.setFailTips('猫不喝可乐');
    expect([helper.show(1), list, helper.isFailTips, host.mock.calls]).toEqual([
      '猫不喝可乐',
      ['1024'],
      true,
      [['猫不喝可乐']],
    ]);
    helper.initWordTip(rows);
    expect(list).toEqual([1, 3]);
  });

  test('rings the next node that has a tip, until it is found', () => {
    vi.spyOn(console, 'warn').mockImplementation(() => {});
    const [layer, ...clues] = ['layer', 'cup', 'plain', 'lamp'].map(name => box(name)) as [Node, Node, Node, Node];
    const helper = box('level').put(new ZcTipHelper());
    Object.assign(clues[0], { x: 50, [helper.tipKey]: '看看杯子' });
    Object.assign(clues[2]!, { [helper.tipKey]: '看看台灯' });
    helper.initGreenCircle(clues, layer);
    // Asking twice gives the same tip and must not draw a second ring. The node without a tip is
    // passed over, as the lamp's turn after the cup shows.
    expect([helper.show(1), helper.show(1)]).toEqual(['看看杯子', '看看杯子']);
    expect(layer.children.map(ring => ring.x)).toEqual([50]);
    clues[0]!.x = 80; // two answers change places
    wait(0.1);
    expect(layer.children.map(ring => ring.x)).toEqual([80]);
    helper.delete(clues[0]);
    wait(0.1);
    expect([layer.children.length, helper.show(1)]).toEqual([0, '看看台灯']);
  });
});

test('a revive brings back the tips, the score and the playfield of the first mistake', () => {
  const levelNode = box('level');
  const game = box('game', 750, levelNode);
  // The first node is looked up as "cup" at the end, by the part of its name after the "=".
  const [cup, lamp] = ['a#1=cup', 'lamp'].map(name => box(name, 100, game)) as [Node, Node];
  const cat = cup.put(new Skeleton());
  cat.data = readSkeleton({ bones: [{ name: 'root' }], slots: [{ name: 'tail', bone: 'root' }] });
  const tipHelper = new ZcTipHelper();
  const rows = [
    { id: 1, tips: '拿杯子' },
    { id: 2, tips: '' },
    { id: 3, tips: '开灯' },
  ];
  tipHelper.initWordTip(rows);
  // Deleted as text while the row's id is a number: the record has to match them to count row 1 as
  // finished. Row 2 has no tip and lands in neither list.
  tipHelper.delete('1');
  const level = { node: levelNode, tipHelper, curStep: 2, curScore: 10, mIsFinish: 'done' };
  const data = new TipReviveData();
  data.init(level);
  Object.assign(lamp, { x: 20, done: false });
  data.record(rows);
  expect([data.stepIndex, data.finishTipsData, data.unfinishTipsDataData]).toEqual([2, [rows[0]], [rows[2]]]);

  tipHelper.setFailTips('灯不能摸');
  // From here all that the record holds is spoiled, so that each value expected after the revive
  // must come from the record.
  Object.assign(lamp, { x: 300, active: false, done: true });
  cat.setSlot('tail', 0);
  Object.assign(level, { curStep: 3, curScore: 50 });
  data.record(rows); // the first mistake counts
  data.revive();
  expect([level.curScore, tipHelper.show(9), lamp.x, lamp.active, Reflect.get(lamp, 'done')]).toEqual([
    10,
    '开灯',
    20,
    true,
    false,
  ]);
  // The slot is visible again, and the record still names step 2. `revive` leaves the level's own
  // `curStep` alone.
  expect([cat.slotAlpha('tail'), data.nodeMap.get('cup'), data.stepIndex]).toEqual([1, cup, 2]);
});

test('a revive is offered with its text and happens once', () => {
  const revive = vi.fn();
  // Plays the host that offers the revive, and accepts twice to show that the second time has no
  // effect.
  events.on('levelFailEvent', (text: string, again: () => void) => {
    expect(text).toBe('复活');
    again();
    again();
  });
  levelFailEvent('复活', revive);
  expect(revive).toHaveBeenCalledOnce();
});

test('a dead server is asked less and less often, and not at all when nobody waits any more', async () => {
  vi.spyOn(console, 'warn').mockImplementation(() => {});
  const times: number[] = [];
  let wanted = true;
  const load = () => {
    times.push(clock.now());
    return Promise.reject(new Error('dead'));
  };
  // The `catch` is attached at once, so the rejection is already handled when it comes, long
  // before `end` is awaited.
  const end = retry(load, () => wanted).catch((error: Error) => error.message);
  const pass = async (seconds: number) => {
    for (let t = 0; t < seconds * 2; t++) {
      // Lets the rejected promise run its course, so that the next wait is set before the clock
      // moves on. Steps of half a second, the shortest wait, jump over none.
      await new Promise(resolve => setImmediate(resolve));
      clock.advance(500);
    }
  };
  // Eight waits add up to 60.5 seconds, which gives nine calls; the next would come at 75.5.
  await pass(62);
  expect(times.slice(1).map((time, i) => (time - times[i]!) / 1000)).toEqual([0.5, 1, 2, 4, 8, 15, 15, 15]);
  wanted = false;
  // Goes past 75.5 seconds. Nobody wants the result by then, so no tenth call is made and the last
  // error comes out.
  await pass(16);
  expect([await end, times.length]).toEqual(['dead', 9]);
});
