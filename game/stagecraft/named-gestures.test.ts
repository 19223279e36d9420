/*
 * Builds a level from prefab data with a thing for each kind of gesture, plays finger strokes on
 * it and reads the finished steps from the tip helper. The gesture stands in a thing's name, while
 * `boxes` ties the thing to its step, target and conditions. `open` resets the shared stage and
 * switches before each test, and `pass` moves the clock on. The later tests make mistakes and
 * check what a revive restores.
 */
import { beforeEach, expect, test } from 'vitest';
import { assets } from '../../engine/assets.ts';
import { onError } from '../../engine/errors.ts';
import { Label } from '../../engine/label.ts';
import { Texture } from '../../engine/picture.ts';
import { type NodeData, offerComponents, Prefab } from '../../engine/prefab.ts';
import { stage } from '../../engine/stage.ts';
import { fingers } from '../../engine/touch.ts';
import { levelEvents } from '../common/levelEvents.ts';
import type { Item, Scene } from '../common/scene.ts';
import { resetSwitches } from '../common/switches.ts';
import type { Losing } from './Losing.ts';
import { NamedGestureLevelBase } from './NamedGestureLevelBase.ts';

type Things =
  | 'click1'
  | 'doubleClick2'
  | 'longClick3'
  | 'LSlide4'
  | 'HSlide5'
  | 'move6'
  | 'click7'
  | 'USlide7'
  | 'move8'
  | 'click9';
type Room = Scene<{ readonly [thing in Things | 'bin']: Item }, 'no'>;

class Gestures extends NamedGestureLevelBase<Room> {
  /**
   * Step 7 belongs to two things, and `of: 2` keeps it open until both are done; `click7` must
   * also wait for step 1. `move8` goes to the bin like `move6`, but its row is a trap.
   */
  protected override readonly boxes = {
    click1: { id: 1 },
    doubleClick2: { id: 2 },
    longClick3: { id: 3 },
    LSlide4: { id: 4 },
    HSlide5: { id: 5 },
    move6: { id: 6, onto: 'bin' },
    click7: { id: 7, of: 2, after: [1] },
    USlide7: { id: 7, of: 2 },
    move8: { id: 8, onto: 'bin' },
    click9: { id: 9, times: 3 },
  } as const;
  protected startGame() {
    this.state = 'waitTouch';
  }
  get isSpoilt() {
    return this.isLostInTheEnd;
  }
  /**
   * Saves first and counts the mistake afterwards, so that the saved moment does not contain the
   * mistake it is meant to undo.
   */
  err(step: number) {
    this.saveDeed();
    this.wrong(step);
  }
  end = () => this.finish();
}
// The prefab names its component by the text "Gestures", so the class has to be registered before
// `open` loads it.
offerComponents({ Gestures });

const PLACES: Readonly<Record<Things, readonly [number, number]>> = {
  click1: [-250, 300],
  doubleClick2: [0, 300],
  longClick3: [250, 300],
  LSlide4: [-250, 0],
  HSlide5: [0, 0],
  move6: [250, 0],
  click7: [-250, -300],
  USlide7: [0, -300],
  move8: [250, -150],
  click9: [0, 150],
};

let level: Gestures;
const pass = async (seconds: number) => {
  // Promises settle only between turns of the event loop. Waiting before the steps lets earlier
  // work finish, and waiting after them does the same for what the steps have started.
  await new Promise(setImmediate);
  for (let t = 0; t < Math.round(seconds * 100); t++) stage.step(1 / 100);
  await new Promise(setImmediate);
};
/**
 * Takes an offset in the game's units and turns the sum into world space, where the fingers work.
 */
const at = (thing: Things, [x, y] = [0, 0]) =>
  level.named('game').toWorld({ x: PLACES[thing][0] + x!, y: PLACES[thing][1] + y! });
/**
 * Joins the finished step ids in the order in which they are kept, as "1,4"; an empty text means
 * that no step is done.
 */
const done = () => level.tipHelper!.delete_ids.join();
const said = () => level.named('msg').child('text')!.get(Label)!.text;

/**
 * The hold comes before the moves, and each way counts from the thing's own place, not from the
 * last point. The closing `pass(0)` makes no step and only lets promises settle.
 */
async function touch(thing: Things, seconds = 0, ...ways: readonly [number, number][]) {
  fingers.start(stage.root, 0, at(thing));
  await pass(seconds);
  for (const way of ways) fingers.move(0, at(thing, way));
  fingers.end(0);
  await pass(0);
}

/**
 * `apart` is the time from lifting the finger to touching again, as a touch without a hold takes
 * no steps itself.
 */
async function touchTwice(thing: Things, apart: number) {
  await touch(thing);
  await pass(apart);
  await touch(thing);
}

async function tap(thing: Things, times: number) {
  for (let i = 0; i < times; i++) await touch(thing);
}

/**
 * Moves the bin under the thing, so that a touch without any movement already ends on the target;
 * that must not count as a drop.
 */
async function touchOnBin(thing: Things) {
  level.named('bin').position = level.named(thing).position;
  await touch(thing);
}

async function open(loses?: Losing): Promise<void> {
  stage.reset();
  resetSwitches();
  // Answers every request for a file from memory, with empty texts, pictures of 1 by 1 and sounds
  // of one second, so nothing is read from outside.
  assets.files = {
    text: async () => '',
    texture: async address => new Texture(address, 1, 1),
    sound: async () => ({ seconds: 1 }),
  };
  onError(error => {
    throw error;
  });
  const place = ([name, [x, y]]: [string, readonly [number, number]]): NodeData => ({
    name,
    x,
    y,
    width: 100,
    height: 100,
  });
  // Row 8 is a trap and has no tip of its own, but it does have an error text, which is what is
  // shown once it springs.
  const rows = [1, 2, 3, 4, 5, 6, 7, 8, 9].map(id => ({
    id: `${id}`,
    errorTips: `not ${id}`,
    ...(id === 8 ? { trap: true } : { tips: `tip ${id}` }),
  }));
  const lines = { no: { text: 'no', seconds: 1 }, not_7: { text: 'not yet', seconds: 1 } };
  // Dropping `move6` for nothing says the line "no", while `not_7` is said when step 7 is tried
  // too early.
  const vain = [{ thing: 'move6', lines: ['no'] }];
  const prefab = await Prefab.load({
    name: 'level',
    components: [
      {
        type: 'Gestures',
        set: {
          levelID: -1,
          folder: 'f1',
          levelJSON: { json: { '-1': { rows, lines, vain, ...(loses && { loses }) } } },
        },
      },
    ],
    children: [
      {
        name: 'game',
        children: [
          { name: 'bin', x: 250, y: -300, width: 120, height: 120 },
          {
            name: 'msg',
            active: false,
            children: [{ name: 'text', width: 500, height: 50, components: [{ type: 'Label' }] }],
          },
          { name: 'scene', children: Object.entries(PLACES).map(place) },
        ],
      },
    ],
  });
  level = stage.root.add(prefab.build()).get(Gestures)!;
  await pass(0.1);
}
beforeEach(() => open());

test.each<[string, () => Promise<void>, string]>([
  ['a tap', () => touch('click1'), '1'],
  ['a swipe that begins on a button', () => touch('click1', 0, [0, -60], [0, -130]), ''],
  ['one tap where two are needed', () => touch('doubleClick2'), ''],
  ['two taps within 250 ms', () => touchTwice('doubleClick2', 0.2), '2'],
  ['two taps, the second one late', () => touchTwice('doubleClick2', 0.3), ''],
  ['two taps where three are needed', () => tap('click9', 2), ''],
  ['three taps', () => tap('click9', 3), '9'],
  ['a hold of 1.9 s', () => touch('longClick3', 1.9), ''],
  ['a hold of 2 s', () => touch('longClick3', 2.01), '3'],
  ['a swipe of 19 units', () => touch('LSlide4', 0, [-19, 0]), ''],
  ['a swipe in another direction', () => touch('LSlide4', 0, [0, -60]), ''],
  ['a swipe of 20 units and on', () => touch('LSlide4', 0, [-20, 0], [-40, 0], [-60, 0]), '4'],
  ['a swipe to either side', () => touch('HSlide5', 0, [30, 0]), '5'],
  ['a drop on the target', () => touch('move6', 0, [0, -150], [0, -300]), '6'],
  ['a touch on what lies there already', () => touchOnBin('move6'), ''],
  ['a drop beside it', () => touch('move6', 0, [0, -150]), ''],
])('%s', async (_, act, tips) => {
  await act();
  expect(done()).toBe(tips);
});

test('a thing dropped beside its target is told so, flies home, and can be carried again', async () => {
  // Ends at (50, -150), clear of the bin at (250, -300), so the drop is in vain.
  await touch('move6', 0, [-200, -150]);
  await pass(0.2);
  expect(said()).toBe('no');
  expect(level.named('move6').position).toEqual({ x: 250, y: 0 });
  await touch('move6', 0, [0, -300]);
  expect(done()).toBe('6');
});

test('a revive goes back to the moment before the first mistake', async () => {
  await touch('click1');
  level.err(2);
  // Succeeds after the first mistake, so the revive has to forget this step too.
  await touch('LSlide4', 0, [-40, 0]);
  level.err(3);
  // The second mistake does not replace the first one, whose text is still shown.
  expect(level.func_getTips()).toBe('not 2');

  // Accepts the revive as soon as the loss is told, as a player would who goes on.
  levelEvents.on('levelFailEvent', (_text, revive) => revive?.());
  level.end();
  await pass(1.1);
  expect(level.func_getTips()).toBe('tip 2');
  // Only the tap from before the first mistake is left, and the level no longer counts as spoilt.
  expect([level.curStep, done(), level.isSpoilt]).toEqual([1, '1', false]);
  await touch('LSlide4', 0, [-40, 0]);
  expect(done(), 'what was done after the mistake can be done again').toBe('1,4');
});

test('a step of two deeds waits for both, and a deed for the step that comes first', async () => {
  // This is one of the two deeds of step 7. It finishes nothing yet but is remembered, so after
  // step 1 a single tap on `click7` completes the step.
  await touch('USlide7', 0, [0, 40]);
  await touch('click7');
  expect([done(), said()]).toEqual(['', 'not yet']);
  await touch('click1');
  await touch('click7');
  expect(done()).toBe('1,7');
});

test.each<[string, Losing | undefined, number]>([
  ['is told when all is done', undefined, 0],
  ['is told at once where the scene says so', { at: 1, back: 'mistake' }, 1],
])('what a trap spoils %s, and a revive puts it back', async (_, loses, lostAtOnce) => {
  // `beforeEach` has opened a level without a losing rule, so this case replaces it with one that
  // loses at the first mistake.
  if (loses) await open(loses);
  let lost = 0;
  levelEvents.on('levelFailEvent', (_text, revive) => {
    lost++;
    revive?.();
  });
  // From y = -150 the way of -150 ends at -300, right on the bin, so the trap springs.
  await touch('move8', 0, [0, -150]);
  expect(level.func_getTips()).toBe('not 8');
  await pass(1.1);
  expect(lost).toBe(lostAtOnce);
  // Ends the level by hand only where it has not been lost already, so both cases come to exactly
  // one loss.
  if (lostAtOnce === 0) level.end();
  await pass(1.1);
  // The sprung trap has to be live again and, as checked next, back at its first place.
  expect([lost, level.func_getTips(), level.named('move8').live]).toEqual([1, 'tip 1', true]);
  expect(level.named('move8').position).toEqual({ x: 250, y: -150 });
});
