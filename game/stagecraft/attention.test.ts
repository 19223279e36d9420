/*
 * Plays small scenes through a simulated finger and checks how StepLevel answers touches that are
 * wrong, too early, too quick or made during a speech. Most tests open `scene` with `Level`, make
 * a gesture, let some seconds pass and then read what it left behind: ids in `done`, the count in
 * `refused`, a bubble's words, or where a thing or the tip's hand is. The waits are part of each
 * check, as an answer may have to be absent at one moment and present at a later one. Each opened
 * level is left again before its test ends. Some tests bring a scene or a subclass of their own
 * where the common one lacks the case.
 */
import { expect, test, vi } from 'vitest';
import { person } from '../../art/index.ts';
import { middleOf, type Point } from '../../engine/geometry.ts';
import { Node } from '../../engine/node.ts';
import { Skeleton } from '../../engine/skeleton.ts';
import { stage } from '../../engine/stage.ts';
import { BlockInput, type Touch } from '../../engine/touch.ts';
import { tween } from '../../engine/tween.ts';
import { frame, pass, quickHands } from '../../player/play.ts';
import { tryLevel, visitLevel } from '../../player/trial.ts';
import { carried, touched } from '../../workshop/kit/boxes.ts';
import { area, component, figure, group, picture, window } from '../../workshop/kit/scene.ts';
import { story } from '../../workshop/kit/story.ts';
import { doubleFingerScaleCtl } from '../common/component/doubleFingerScale/doubleFingerScaleCtl.ts';
import type { Items } from '../common/scene.ts';
import { StepLevel } from './StepLevel.ts';
import { faceOf } from './sights.ts';
import type { Use } from './uses.ts';

/**
 * The third entry of a line is its length in seconds, so `long` and `more` together take eight.
 * `slot` lies exactly on the postbox and `back` on the snowman, while `hatch` has no picture under
 * it; moving any of these changes what the tests about places prove. The `|` in the second tip
 * parts two deeds that are told separately once one of them is done.
 */
const scene = story({
  id: 1,
  name: '',
  title: '',
  bubbles: { talk1: { at: [0, 200], who: '', voice: 'girl' }, talk2: { at: [0, 300], who: '', voice: 'man' } },
  lines: {
    long: ['talk1', '我先说两句', 4],
    more: ['talk1', '再说两句', 4],
    short: ['talk2', '我也说', 1],
    not_4: ['talk2', '别急着翻我'],
  },
  vain: {
    drawer: ['talk2', '它卡住了'],
    cupboard: ['talk2', '它锁着'],
    slot: ['talk2', '它太窄'],
    hatch: ['talk2', '它还关着'],
    girl: { brought: ['talk2', '别给我'] },
    after_short: { girl: { brought: ['talk2', '说过了别给我'] } },
  },
  data: {
    rows: [
      { id: 1, tips: '拖动苹果给女孩' },
      { id: 2, tips: '双击打开柜子，|拖动梨给女孩' },
      { id: 4, tips: '左滑雪人' },
    ],
  },
  game: {
    girl: picture('icon:teddy-bear', { at: [0, 0], size: 200 }),
    card: group(
      {
        plate: picture('icon:package', { at: [0, 0], size: 140 }),
        toy: picture('icon:kite', { at: [0, 40], size: 40 }),
      },
      { at: [-250, 450], size: [140, 140] },
    ),
    postbox: picture('icon:closed-mailbox-with-lowered-flag', { at: [250, 450], size: 140 }),
    here: area([200, 200], { at: [0, 0] }),
    board: window(
      [100, 100],
      { content: group({ note: picture('icon:memo', { size: 80 }) }, { size: [100, 600] }) },
      { at: [0, -170], has: [component('ScrollView', { vertical: true })] },
    ),
    snowman: picture('icon:snowman', { at: [-250, 150], size: 140 }),
    things: group({
      cupboard: touched('icon:package', { at: [-200, -300], size: 120 }),
      drawer: touched('icon:card-file-box', { at: [0, -300], size: 120 }),
      apple: carried('icon:red-apple', { at: [200, -300], size: 100 }),
      pear: carried('icon:pear', { at: [-200, -450], size: 100, hidden: true }),
      boot: carried('icon:mans-shoe', { at: [200, -450], size: 100 }),
      talker: touched('icon:robot', { at: [0, -450], size: 100 }),
      bell: touched('icon:bell', { at: [0, 450], size: 100 }),
      slot: touched([80, 80], { at: [250, 450] }),
      back: touched([140, 140], { at: [-250, 150] }),
      hatch: touched([100, 100], { at: [250, 150] }),
    }),
  },
});

/**
 * Records what was used and what was refused, so that tests can compare plain numbers. The ids in
 * `boxes` are those of the tip rows, except for the bell's 3, which has no row.
 */
class Level extends StepLevel<typeof scene> {
  readonly done: number[] = [];
  /**
   * The conditions build an order on `done`. Apple and bell both want it empty, so using either
   * one shuts the other; `back` and `hatch` wait for 2, the pear, which in turn stays hidden until
   * the cupboard brings it. Cupboard, drawer, talker and slot have no id and leave `done` as it
   * is, so the bell can still be used after the talker has spoken.
   */
  protected override readonly boxes = {
    cupboard: { doubleTap: 'cupboard', brings: ['pear'] },
    drawer: { swipe: 'down', does: () => {} },
    apple: { id: 1, onto: 'here', when: () => this.done.length === 0 },
    pear: { id: 2, onto: 'here' },
    talker: { tap: 15, stays: true, does: () => this.speak('long', 'more') },
    slot: { hold: 1, does: () => {} },
    back: { id: 4, swipe: 'left', when: () => this.done.includes(2) },
    hatch: { swipe: 'up', when: () => this.done.includes(2) },
    bell: { id: 3, hold: 0.5, when: () => this.done.length === 0 },
  } as const;
  refused = 0;
  /**
   * Counts and then hands on to the real refusal, as other tests need the head shaking and the
   * spoken lines that follow from it.
   */
  override refuse(...touch: Parameters<StepLevel['refuse']>) {
    this.refused++;
    super.refuse(...touch);
  }
  override onLevelReady() {
    this.setTips(this.table.rows as []);
    this.initNodeEvent(this.named('things'));
    this.state = 'waitTouch';
  }
  /**
   * Opens the level for the next touch and strikes the finished row from the tips. A use without
   * an id changes neither the list nor the tips.
   */
  protected override used({ id }: Use) {
    this.state = 'waitTouch';
    if (id) this.done.push(id);
    if (id) this.tipHelper!.delete(id);
  }
  errs = (text: string) => this.tellMistake(text);
  /**
   * Hands back what `speak` returns, so that a test can wait for the end of the speech or learn
   * that it was cut short.
   */
  says = (...lines: ('long' | 'more' | 'short')[]) => this.speak(...lines);
}

/**
 * Lets half a second go by after loading before the first touch. The caller has to call `leave`
 * when it has finished.
 */
async function open() {
  const { level, player, leave } = await tryLevel(scene, Level);
  await pass(0.5);
  return { level: level as Level, player, leave };
}

// The waits enclose the answer from both sides: 0.15 seconds after the first tap the drawer is off
// its place, and after 1.35 it is back. The second tap shows no hand at 0.15 but does at 1.35, and
// the third takes it away with no time passing.
test('what wants a swipe gives a little when it is tapped, and the second time a hand shows how, until the finger comes back', async () => {
  const { level, player, leave } = await open();
  const drawer = level.named('drawer');
  const home = drawer.position;
  await player.tap('drawer');
  await pass(0.15);
  expect(drawer.position).not.toEqual(home);
  await pass(1.2);
  expect(drawer.position).toEqual(home);
  const hasHand = () => level.node.child('tipHand') !== undefined;
  expect(hasHand()).toBe(false);
  await player.tap('drawer');
  await pass(0.15);
  expect(hasHand()).toBe(false); // another tap may follow
  await pass(1.2);
  expect(hasHand()).toBe(true);
  await player.tap('drawer');
  expect(hasHand()).toBe(false);
  leave();
});

test('somebody says what there is to say about it, also where it is only a place on something, unless the gesture goes on', async () => {
  const { level, player, leave } = await open();
  // Gives false while the bubble is hidden and its text otherwise, so one comparison checks both
  // that somebody speaks and what he says.
  const says = () => level.named('talk2').active && player.reads('talk2');
  await player.doubleTap('cupboard');
  await pass(0.8);
  expect(says()).toBe(false);
  await player.tap('drawer');
  await pass(0.8);
  expect(says()).toBe('它卡住了');
  await player.tap('slot');
  await pass(3);
  expect(says()).toBe('它太窄');
  leave();
});

// `back` has id 4 and waits for 2, so a swipe there is answered with the line `not_4`. `hatch` has
// no id and gets its words from `vain`. The boot goes first, while no bubble has been shown yet,
// so that silence can be told from a line left over.
test('what comes too early is told so where a box only marks the place on somebody, but not to a thing dropped there', async () => {
  const { level, player, leave } = await open();
  const says = () => level.named('talk2').active && player.reads('talk2');
  await player.drag('boot', 'snowman');
  await pass(1);
  expect(says()).toBe(false);
  await player.swipe('back', 'left');
  await pass(0.8);
  expect(says()).toBe('别急着翻我');
  await pass(2);
  await player.swipe('hatch', 'up'); // nothing is seen there
  await pass(0.8);
  expect(says()).toBe('它还关着');
  leave();
});

// The angle is read 0.06 seconds after the drop, while the head is still moving; after 1.2 more it
// must be upright and the boot back at x 200. The same early moment is used for the apple, since a
// later look would miss a wrong shake.
test('whoever is given the wrong thing shakes his head, and nobody does for the right one', async () => {
  const { level, player, leave } = await open();
  const girl = level.named('girl');
  await player.drag('boot', 'girl');
  await pass(0.06);
  expect(girl.angle).not.toBe(0);
  await pass(1.2);
  expect([girl.angle, level.named('boot').x]).toEqual([0, 200]);
  await player.drag('apple', 'girl');
  await pass(0.06);
  expect([girl.angle, level.done]).toEqual([0, [1]]);
  leave();
});

test('what flies home is refused, however long the frame after the drop takes', async () => {
  const { level, player, leave } = await open();
  await player.drag('boot', 'girl');
  // One frame of a quarter of a second right after the drop. The refusal has to be noticed in
  // spite of this jump, and counted once, not again during the flight.
  await frame(0.25);
  await pass(1.2);
  expect([level.refused, level.named('boot').x]).toEqual([1, 200]);
  leave();
});

const { down, move, up } = quickHands;
/**
 * Returns as soon as the finger is up, with no time after it, so callers decide themselves how
 * soon the next touch follows.
 */
const press = async (at: Point, seconds: number) => {
  down(at);
  await pass(seconds);
  up();
};
/**
 * The second touch begins 0.21 seconds after the first: 0.06 held and 0.15 between them. The same
 * pair serves as a real double tap on the cupboard and as two hasty taps in the tests with
 * `Asking`.
 */
const pairOfTaps = async (at: Point) => {
  await press(at, 0.06);
  await pass(0.15);
  await press(at, 0.06);
};
/**
 * The pear starts hidden and is brought by the cupboard, so its being active proves that the
 * double tap was taken.
 */
const isOpen = (level: Level) => level.named('pear').active;

// The bell wants half a second and is held for 0.6, so the whole gesture fits into the speech.
// Right after it the level must still be closed and nothing done; the deed may come only once
// touches are taken again.
test.each([
  ['a hold', 'bell', (at: Point) => press(at, 0.6), (level: Level) => level.done.includes(3)],
  ['a double tap', 'cupboard', pairOfTaps, isOpen],
] as const)('%s made while somebody speaks counts', async (_, thing, touch, isDone) => {
  const { level, player, leave } = await open();
  await player.tap('talker');
  await touch(level.named(thing).worldMiddle);
  expect([level.takesTouches, isDone(level)]).toEqual([false, false]);
  await player.until(() => level.takesTouches, 'the speech never ends');
  await pass(1);
  expect(isDone(level)).toBe(true);
  leave();
});

test('a finger that comes down while somebody speaks goes on when he has ended: it holds, or carries', async () => {
  const { level, player, leave } = await open();
  const untilFree = () => player.until(() => level.takesTouches, 'the speech never ends');
  await player.tap('talker');
  await pass(0.5);
  down(level.named('bell').worldMiddle);
  // The finger is lifted with no time between the end of the speech and `up`. A hold counted from
  // the end would be far too short, so the bell rings only if the time since `down` counts.
  await untilFree();
  up(); // it has been held long enough, though hardly since then
  await pass(1);
  expect(level.done).toEqual([3]);
  leave();

  const again = await open();
  const apple = again.level.named('apple');
  await again.player.tap('talker');
  down(apple.worldMiddle);
  const { x, y } = apple.worldMiddle;
  // The finger creeps one unit to the right every 0.03 seconds and stops at 80, which takes 2.4
  // seconds. The apple starts at x 200, so once the level is free it must have caught up with the
  // whole way and lie at 280, not merely at what was moved since.
  for (let i = 1; !again.level.takesTouches; i++) {
    move({ x: x + Math.min(80, i), y });
    await pass(0.03);
  }
  await pass(0.1);
  expect(apple.x).toBeCloseTo(280);
  move(again.level.named('girl').worldMiddle);
  up();
  expect(again.level.done).toEqual([1]);
  again.leave();
});

const EAR = 26791;
/** Between two cards. */
const GAP = 8;

test('a card that is pulled up while a deed is told is the one that is taken, though the shelf closes up', async () => {
  const { level, player, leave } = await visitLevel(EAR);
  const lifted: string[] = [];
  // Puts a recorder in place of the level's own `lift`, so nothing is really lifted here and only
  // the names of the cards chosen are kept.
  Object.assign(level, { lift: ({ name }: Node) => void lifted.push(name) });
  const untilFree = () => player.until(() => level.takesTouches === true, 'nothing can be used any more');
  await untilFree();
  await pass(2); // the shelf has shown its end
  for (const part of [1, 2]) {
    const used = level.node.all().find(({ name }) => name === `card_item${part}`)!;
    // The neighbour is found by distance: with a card 100 wide, it is the one 108 further right.
    // Both sides are rounded, as positions may carry fractions. It has to be looked up before the
    // drag, because the shelf closes up afterwards.
    const next = used.parent!.children.find(card => Math.round(card.x - used.x) === Math.round(used.width + GAP))!;
    await player.drag(`item${part}`, `area_${part}`);
    const { x, y } = next.worldMiddle;
    // Presses where the neighbour lies now, before it slides into the gap, and then pulls up in
    // steps of 30 to 300 while the deed may still be told. What counts is the card that was under
    // the finger when it came down.
    down({ x, y });
    for (let risen = 0; risen <= 300; risen += 30) {
      move({ x, y: y + risen });
      await pass(0.03);
    }
    up();
    await untilFree();
    await pass(0.5);
    // `splice(0)` empties the list while reading it, so the second round sees just its own two
    // names.
    expect(lifted.splice(0)).toEqual([`item${part}`, next.name.replace('card_', '')]);
  }
  leave();
});

// The apple is dragged to the girl three seconds into a speech of eight. After 3.5 more, at 6.5,
// the deed is already done, which is possible only if the touch shortened the speech instead of
// waiting for its full length.
test('a touch during a speech ends what has been read, and acts when the level is free', async () => {
  const { level, player, leave } = await open();
  await player.tap('talker');
  await pass(3);
  const place = (x: number, y: number) => level.named('game').toWorld({ x, y });
  quickHands.down(place(200, -300));
  quickHands.move(place(0, 0));
  quickHands.up();
  expect(level.done).toEqual([]);
  await pass(3.5); // of eight seconds
  expect(level.done).toEqual([1]);
  leave();
});

test('a touch during the opening acts when the level begins', async () => {
  const { level, leave } = await open();
  // Any state but `waitTouch` would not do for the end of this test: it is the change back to it
  // that must set off the stored drag, within a tenth of a second and without a further touch.
  level.state = 'none';
  const place = (x: number, y: number) => level.named('game').toWorld({ x, y });
  quickHands.down(place(200, -300));
  quickHands.move(place(0, 0));
  quickHands.up();
  await pass(1);
  level.state = 'waitTouch';
  await pass(0.1);
  expect(level.done).toEqual([1]);
  leave();
});

/** One question after the other on the same button, and something that comes up under the finger. */
class Asking extends Level {
  /**
   * Both questions sit on the talker and are told apart by the length of `done`, so the second
   * comes up at the same place the moment the first is recorded. The cast to `never` lets these
   * boxes replace the differently typed ones of `Level`.
   */
  protected override readonly boxes = {
    talker: {
      uses: [
        { id: 1, tap: 15, stays: true, when: () => this.done.length === 0, does: () => this.answer() },
        { id: 2, tap: 15, stays: true, when: () => this.done.length === 1 },
      ],
    },
    drawer: { tap: 15, brings: ['pear'] },
    pear: { id: 4, tap: 15 },
  } as never;
  /**
   * Read only when the talker is tapped, so a test can put in another answer after the level has
   * been opened.
   */
  answer = (): void | Promise<void> => {};
}

// The third entry is what is done at the very end; its last id belongs to the later tap. After the
// quick pair only the part before it may be there: [1] for the talker and an empty list for the
// drawer, which has no id itself.
test.each([
  ['at once', 'talker', [1, 2], () => {}],
  [
    'when its answer has been told',
    'talker',
    [1, 2],
    (level: Asking) => void (level.answer = () => level.says('short')),
  ],
  ['where the first has uncovered it', 'drawer', [4], () => {}],
] as const)('a second quick tap takes nothing that comes %s, and a later one does', async (_, thing, done, prepare) => {
  const { player, leave, ...opened } = await tryLevel(scene, Asking);
  const level = opened.level as Asking;
  await pass(0.5);
  prepare(level);
  const at = level.named(thing).worldMiddle;
  // Lays the hidden pear exactly on the drawer, so that the first tap uncovers it right under the
  // finger.
  level.named('pear').worldPosition = level.named('drawer').worldPosition;
  await pairOfTaps(at);
  await player.until(() => level.takesTouches, 'the speech never ends');
  await pass(1);
  expect(level.done).toEqual(done.slice(0, -1));
  await press(at, 0.06);
  await pass(0.1);
  expect(level.done).toEqual(done);
  leave();
});

// The taps begin 0.2 seconds apart. The one at 0.2 is too early for the second question, the one
// at 0.4 is taken, and the fourth finds no question left, hence 1, 1, 2, 2. Were each ignored tap
// to start the wait anew, the third would be lost as well.
test('whoever goes on tapping quickly at one place is heard as soon as he can have seen what lies there now', async () => {
  const { player, leave, ...opened } = await tryLevel(scene, Asking);
  const level = opened.level as Asking;
  await pass(0.5);
  const heard: number[] = [];
  for (let tap = 0; tap < 4; tap++) {
    await press(level.named('talker').worldMiddle, 0.06);
    await pass(0.14);
    heard.push(level.done.length);
  }
  expect(heard).toEqual([1, 1, 2, 2]);
  leave();
});

test('whoever taps on to hurry a talk answers nothing that comes up at its end', async () => {
  const { player, leave, ...opened } = await tryLevel(scene, Asking);
  const level = opened.level as Asking;
  await pass(0.5);
  level.answer = () => level.says('long', 'more');
  const at = level.named('talker').worldMiddle;
  await press(at, 0.06);
  await pass(0.1);
  await press(at, 0.06);
  await player.until(() => level.takesTouches, 'the speech never ends');
  // Follows the end of the speech without a pause, so it can only be meant for the talk. A second
  // later the same tap is a real answer and brings 2.
  await press(at, 0.06);
  await pass(1);
  expect(level.done).toEqual([1]);
  await press(at, 0.06);
  await pass(0.1);
  expect(level.done).toEqual([1, 2]);
  leave();
});

// The long press on the drawer happens during the speech and is made up for afterwards, while real
// taps already follow at short distances. Comparing the whole list shows that each thing gets one
// `touchEnd`, in the order of the touches, so the late one neither swallows nor overtakes the
// others.
test('whoever taps on while an early touch is made up for is answered at once', async () => {
  const { level, player, leave } = await open();
  const things = ['drawer', 'cupboard', 'bell', 'hatch', 'slot'].map(name => level.named(name));
  const heard: string[] = [];
  for (const thing of things) thing.on('touchEnd', () => void heard.push(thing.name));
  await player.tap('talker');
  await press(things[0]!.worldMiddle, 0.5);
  await player.until(() => level.takesTouches, 'the speech never ends');
  await pass(0.1);
  for (const thing of things.slice(1)) {
    await press(thing.worldMiddle, 0.06);
    await pass(0.15);
  }
  expect(heard).toEqual(things.map(({ name }) => name));
  leave();
});

test('a new line cuts the old one short: who waited goes on, once, and the rest of the old speech is dropped', async () => {
  const { level, leave } = await open();
  let ended = 0;
  // Not awaited, as the new line must fall into the middle of this one. The speeches use different
  // bubbles, so `talk2` being active shows that the new one has begun.
  level.says('long', 'more').then(() => ended++);
  await pass(0.5);
  level.says('short');
  await pass(0.1);
  expect([ended, level.named('talk2').active]).toEqual([1, true]);
  await pass(6);
  expect(ended).toBe(1);
  leave();
});

// Row 1 is struck when the apple is given, and row 2 follows; row 4 has to wait for the pear. With
// the cupboard open, the part of row 2 before `|` drops out and only the pear is left. Asking for
// the tip also brings the hand, here near the apple at 200, right of the girl at 0.
test('a tip tells what can be done now, and no more what is open', async () => {
  const { level, player, leave } = await open();
  expect(level.func_getTips()).toBe('拖动苹果给女孩');
  await pass(0.5);
  expect(level.node.child('tipHand')!.worldMiddle.x).toBeGreaterThan(level.named('girl').worldMiddle.x);
  await player.drag('apple', 'girl');
  expect(level.func_getTips()).toBe('双击打开柜子，拖动梨给女孩');
  await player.doubleTap('cupboard');
  expect(level.func_getTips()).toBe('拖动梨给女孩');
  leave();
});

class Gliding extends Level {
  protected override readonly boxes = {
    apple: {
      onto: 'here',
      stays: true,
      // Moves the apple by its own tween for half a second after the drop. This looks much like a
      // flight home, and the test below demands that it is not counted as one.
      does: async () => void (await tween(this.named('apple')).to(0.5, { x: 0, y: 100 }).start().done()),
    },
  } as never;
}

test('what glides to its place after the drop has not been refused', async () => {
  const { player, level, leave } = await tryLevel(scene, Gliding);
  await player.drag('apple', 'girl');
  await pass(1);
  expect((level as Level).refused).toBe(0);
  leave();
});

// The text and the hand come from different sources here: the words stay with the mistake even
// after another deed, while the hand points to the pear at x -200, left of the girl.
test('after a mistake the tip tells of it, and a hand still shows what can be done', async () => {
  const { level, player, leave } = await open();
  await player.drag('apple', 'girl');
  level.errs('靴子不能穿');
  await player.doubleTap('cupboard');
  expect(level.func_getTips()).toBe('靴子不能穿');
  await pass(0.5);
  expect(level.node.child('tipHand')!.worldMiddle.x).toBeLessThan(level.named('girl').worldMiddle.x);
  leave();
});

// The girl has only a line under `brought`. Touching her without a thing still counts as refused,
// but stays silent; the boot raises the count to 2 and makes her speak.
test('who refuses a gift has nothing to say to an empty hand', async () => {
  const { level, player, leave } = await open();
  const says = () => level.named('talk2').active && player.reads('talk2');
  quickHands.down(level.named('girl').worldMiddle);
  quickHands.up();
  await pass(1);
  expect([level.refused, says()]).toEqual([1, false]);
  await player.drag('boot', 'girl');
  await pass(1);
  expect([level.refused, says()]).toEqual([2, '别给我']);
  leave();
});

test('after a line, or a step, something else may be said to what is tried in vain', async () => {
  const { level, player, leave } = await open();
  level.says('short');
  // Lets the line of one second end first, so the text read later is surely the one from
  // `after_short` and not the line itself.
  await pass(2);
  await player.drag('boot', 'girl');
  await pass(0.8);
  expect(player.reads('talk2')).toBe('说过了别给我');
  leave();
});

test('the hand and its word stay on the screen', async () => {
  const { level, player, leave } = await open();
  // Moves the drawer far to the right, so a hand placed on it without a limit would reach past the
  // edge. The box measured below includes the word, which is wider than the hand.
  level.named('drawer').x = 350;
  await player.tap('drawer');
  await pass(0.7);
  await player.tap('drawer');
  await pass(0.7);
  const hand = level.node.child('tipHand')!;
  const { x, width } = hand.worldBox(); // with the word
  expect([x >= 0, x + width <= stage.width]).toEqual([true, true]);
  leave();
});

// The bell is used after half a second, with the finger still down, and goes away because it has
// no `stays`. The later lift then meets nothing, which must not count as a vain touch.
test('what goes away while it is held is not refused when the finger is lifted', async () => {
  const { level, player, leave } = await open();
  await player.hold('bell');
  expect([player.sees('bell'), level.refused]).toEqual([false, 0]);
  leave();
});

// The content is 600 high in a window of 100, so dragging on the board scrolls it. The changed y
// proves that the gesture had an effect and was not just ignored.
test('a small list that is scrolled has not been carried', async () => {
  const { level, player, leave } = await open();
  const content = level.named('note').parent!;
  const before = content.y;
  await player.drag('board', 'girl');
  await pass(1);
  expect(content.y).not.toBe(before);
  expect(level.refused).toBe(0);
  leave();
});

test('two fingers on a picture are for that, even where it can grow no more', async () => {
  const view = area(
    [700, 700],
    { has: [component('doubleFingerScaleCtl')] },
    { map: area([1400, 1400], {}, { bear: picture('icon:teddy-bear', { size: 200 }) }) },
  );
  const shown = story({ id: 1, name: '', title: '', bubbles: {}, lines: {}, game: { view } });
  class Photo extends StepLevel {
    override onLevelReady() {
      this.state = 'waitTouch';
    }
  }
  const { level, leave } = await tryLevel(shown, Photo as never);
  const photo = level as Photo;
  const refuse = vi.spyOn(photo, 'refuse');
  const zoom = photo.named('view').get(doubleFingerScaleCtl)!;
  zoom.map = photo.named('map');
  // Each number is the scale expected after a pinch. The first doubles 1 to 2, the second would
  // give 4 and is held at 2, and the last would give 0.8 and is held at 1. The pinch without
  // effect is the one that could be mistaken for a vain touch.
  for (const scale of [2, 2, 1]) {
    await quickHands.pinch(photo.named('view').worldMiddle, scale === 1 ? 0.4 : 2);
    expect(zoom.map.scale).toBeCloseTo(scale);
  }
  await pass(1);
  expect(refuse).not.toHaveBeenCalled();
  leave();
});

test('a thing that is lifted off its card and not wanted is refused, wherever the finger took the card', async () => {
  const { level, player, leave } = await open();
  const [card, toy] = [level.named('card'), level.named('toy')];
  const home = toy.worldPosition;
  // The finger holds the card, but what moves is the toy, which leaves its card and jumps to the
  // finger. It is put into `game` first and placed afterwards, since the world position has to be
  // worked out against the new parent.
  card.on('touchMove', ({ at }: Touch) => {
    toy.moveTo(level.named('game'));
    toy.worldPosition = at;
  });
  card.on('touchCancel', () => void tween(toy).to(0.3, level.named('game').toLocal(home)).start());
  await player.drag('card', 'girl');
  // Looks while the flight home of 0.3 seconds is still under way, so the refusal must be noticed
  // from its beginning.
  await pass(0.1);
  expect(level.refused).toBe(1);
  leave();
});

test('a tap on somebody is not for the door behind him, unless he wears it', async () => {
  const shown = story({
    id: 1,
    name: '',
    title: '',
    bubbles: { talk: { at: [0, 300], who: 'man' } },
    lines: {},
    game: {
      door: touched('door', { stands: [0, -300], size: [300, 500] }),
      man: figure(person('man'), { at: [80, -300] }),
    },
  });
  class Hall extends StepLevel<typeof shown> {
    openings = 0;
    protected override readonly boxes = { door: { tap: 30, stays: true, does: () => void this.openings++ } } as const;
    override onLevelReady() {
      this.initNodeEvent(this.named('game'));
      this.state = 'waitTouch';
    }
  }
  const { level, leave } = await tryLevel(shown, Hall);
  const hall = level as Hall;
  await pass(0.2);
  const face = faceOf(hall.named('man').get(Skeleton)!)!;
  // Gives the number of openings so far, not of this tap: 0, 1, 1, 2 below means that the second
  // and the fourth tap reached the door.
  const tap = async (place: Point) => {
    quickHands.down(place);
    await pass(0.05);
    quickHands.up();
    await pass(0.5);
    return hall.openings;
  };
  const door = hall.named('door').worldMiddle;
  expect(await tap(middleOf(face))).toBe(0);
  // 120 left of the middle is still on the door, which is 300 wide, but clear of the man, who
  // stands 80 to the right.
  expect(await tap({ x: door.x - 120, y: door.y })).toBe(1);
  // Shifts the man by the height between his face and the door's middle, so that his face covers
  // the next tap.
  hall.named('man').worldPosition = { x: door.x, y: hall.named('man').worldPosition.y + door.y - middleOf(face).y };
  expect(await tap({ x: door.x + 5, y: door.y })).toBe(1);
  // A quarter of 300 by 500 is 75 by 125. At this size the door counts as something he wears, and
  // the same tap that was his before now opens it.
  hall.named('door').scale = 0.25; // no larger than a collar
  expect(await tap({ x: door.x + 5, y: door.y })).toBe(2);
  leave();
});

test('nobody answers below the window in which he is seen', async () => {
  const shown = story({
    id: 1,
    name: '',
    title: '',
    bubbles: { talk: { at: [0, 450], who: 'man' } },
    lines: {},
    vain: { house: ['talk', '我在窗里'] },
    game: {
      house: group(
        { pane: window([200, 200], { man: figure(person('man'), { at: [0, -300] }) }) },
        { at: [0, 200], size: [200, 200] },
      ),
    },
  });
  class Street extends StepLevel {
    override onLevelReady() {
      this.state = 'waitTouch';
    }
  }
  const { level, player, leave } = await tryLevel(shown, Street as never);
  // A slide that ends where it began is a tap at that height.
  const says = async (y: number) => {
    await player.slide([0, y], [0, y]);
    await pass(0.6);
    return (level as Street).named('talk').active && player.reads('talk');
  };
  // The window reaches from 100 to 300. At 20 the man's figure goes on but is cut off from sight,
  // so nobody answers; 200 is the middle of the window.
  expect([await says(20), await says(200)]).toEqual([false, '我在窗里']);
  leave();
});

test('a place that stands for a picture is heard on all of it, but not where two places share the picture', async () => {
  const shown = (more: Items) =>
    story({
      id: 1,
      name: '',
      title: '',
      bubbles: {},
      lines: {},
      game: {
        bear: picture('icon:teddy-bear', { at: [0, 0], size: 200 }),
        things: group({ belly: touched([150, 150], { at: [0, -20] }), ...more }),
      },
    });
  class Shop extends StepLevel {
    taps = 0;
    protected override readonly boxes = {
      belly: { tap: 30, stays: true, does: () => void this.taps++ },
      nose: { swipe: 'up', does: () => {} },
    } as const;
    override onLevelReady() {
      this.initNodeEvent(this.named('things'));
      this.state = 'waitTouch';
    }
  }
  // The popup is added to the root after the level, so it lies in front, and is destroyed before
  // leaving, as the root outlives the level. Without an argument it is a bare node that blocks
  // nothing.
  const tapsOnEar = async (more: Items, popup = new Node('')) => {
    const { level, leave } = await tryLevel(shown(more), Shop as never);
    await pass(0.2);
    stage.root.add(popup);
    const shop = level as unknown as Shop;
    const { x, y } = shop.named('bear').worldMiddle;
    // The bear reaches 100 from its middle, the belly's box only 75 to the side and 55 up. At 90
    // and 90 the finger is thus on the picture but outside the box, and a tap counts only if the
    // box is heard on the whole bear.
    quickHands.down({ x: x + 90, y: y + 90 });
    await pass(0.05);
    quickHands.up();
    await pass(0.5);
    popup.destroy();
    leave();
    return shop.taps;
  };
  expect(await tapsOnEar({})).toBe(1);
  expect(await tapsOnEar({ nose: touched([60, 60], { at: [0, 20] }) })).toBe(0);
  const popup = Object.assign(new Node('popup'), { width: 2000, height: 2000 });
  // Makes the popup keep touches from what lies below. The bear's ear is then covered and the
  // belly must stay silent, and the popup's own single button must not be given the touch either.
  popup.put(new BlockInput());
  const button = popup.add(Object.assign(new Node('button'), { width: 150, height: 150 }));
  const pressed = vi.fn();
  button.on('touchStart', pressed);
  expect(await tapsOnEar({}, popup)).toBe(0);
  expect(pressed).not.toHaveBeenCalled();
});
