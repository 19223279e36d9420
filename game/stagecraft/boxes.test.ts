/*
 * Plays small levels built on StepLevel with a simulated finger and checks which gestures count as
 * using a thing, and what becomes of a thing that was not used. `tryLevel` starts a scene with a
 * level class, the player's gestures run the `does` callbacks of the `boxes` table, and these
 * write into plain fields that the tests read. Most of the later levels only swap that table and
 * keep the set-up of the first one. Counts add up within a test, so the order of its gestures
 * matters, and each test starts a level of its own.
 */
import { expect, test } from 'vitest';
import { person } from '../../art/index.ts';
import { fingers } from '../../engine/touch.ts';
import { tryLevel } from '../../player/trial.ts';
import { carried, touched } from '../../workshop/kit/boxes.ts';
import { area, component, figure, group } from '../../workshop/kit/scene.ts';
import { story } from '../../workshop/kit/story.ts';
import { doubleFingerScaleCtl } from '../common/component/doubleFingerScale/doubleFingerScaleCtl.ts';
import { TAP_REACH } from './gestures.ts';
import { StepLevel } from './StepLevel.ts';
import type { Handling } from './uses.ts';

/**
 * Records the outcome of each handling in a field, so that a test can tell "did not count" (0,
 * empty or false) from "counted once" or "counted for the wrong one".
 */
class Level extends StepLevel {
  held = 0;
  ate = '';
  wiped = 0;
  pulls = 0;
  rings = 0;
  isGlued = false;
  /**
   * The wide type is needed by the subclasses: with the narrow type of this literal, a table
   * without a balloon or a bell could not override it.
   */
  protected override readonly boxes: { readonly [thing: string]: Handling } = {
    balloon: { hold: 1, stays: true, does: () => void this.held++ },
    glue: { onto: 'boat', does: () => void (this.isGlued = true) },
    apple: { uses: ['cat', 'dog'].map(onto => ({ onto, does: () => void (this.ate = onto) })) },
    curtain: { swipe: 'left', stays: true, does: () => void this.wiped++ },
    wire: { swipe: 'down', harms: true, stays: true, does: () => void this.pulls++ },
    chilli: { onto: 'dog', harms: true, does: () => void (this.ate = 'chilli') },
    poison: { onto: 'cat', harms: true, does: () => void (this.ate = 'poison') },
    bell: { tap: TAP_REACH, stays: true, does: () => void this.rings++ },
  };
  /**
   * Subclasses that override this call it first, since it binds the things to the finger and opens
   * the level for touches.
   */
  override onLevelReady(): void {
    this.initNodeEvent(this.named('things'));
    this.state = 'waitTouch';
  }
}

/**
 * Cat and dog are 300 wide and 200 apart, so they cover x -250 to 50 and -50 to 250 and share the
 * strip from -50 to 50. The chilli at [230, 430] reaches down to y 380 and so already lies 20
 * units over the dog's upper edge at 400. Tests below rely on both overlaps, so take care when
 * moving anything here.
 */
const scene = story({
  id: 1,
  name: '',
  title: '',
  bubbles: {},
  lines: { warn_poison: ['', '给谁都不行'] },
  game: {
    cat: area([300, 200], { at: [-100, 300] }),
    dog: area([300, 200], { at: [100, 300] }),
    things: group({
      apple: carried('icon:red-apple', { at: [0, -400], size: 100 }),
      balloon: carried('icon:balloon', { size: 100 }),
      curtain: touched('curtains', { at: [0, -450], size: 100 }),
      wire: touched('icon:electric-plug', { at: [250, -450], size: 100 }),
      chilli: carried('icon:hot-pepper', { at: [230, 430], size: 100 }),
      poison: carried('icon:skull', { at: [-250, -200], size: 100 }),
      bell: carried('icon:bell', { at: [-250, -400], size: 100 }),
      glue: carried('icon:lotion-bottle', { at: [250, -200], size: 100 }),
      boat: carried('boat', { at: [0, -200], size: 100, has: [component('NodeAnimation', { motion: 'float' })] }),
    }),
  },
});

test('what is carried about for long is not held', async () => {
  const { player, level, leave } = await tryLevel(scene, Level);
  let looks = 0;
  await player.drag('balloon', [0, 200], () => ++looks > 20);
  expect((level as Level).held).toBe(0);
  await player.wait(1);
  await player.hold('balloon');
  expect((level as Level).held).toBe(1);
  leave();
});

test('a thing that is pushed aside, and only a little down, has not been pulled', async () => {
  const { player, level, leave } = await tryLevel(scene, Level);
  // Takes the offset from the wire's home at [250, -450] and returns the pulls counted so far, not
  // those of this pull alone.
  const pull = async (x: number, y: number) => {
    await player.drag('wire', [250 + x, -450 + y]);
    await player.wait(1);
    return (level as Level).pulls;
  };
  // The first pull goes 130 aside and 60 down and leaves the count at 0. The second goes 60 aside
  // and 130 down and raises it to 1, so the larger part of the way has to be downward.
  expect([await pull(-130, -60), await pull(-60, -130)]).toEqual([0, 1]);
  leave();
});

test('a trap takes what is carried to it, and not what lies beside it and is only pushed', async () => {
  const { player, level, leave } = await tryLevel(scene, Level);
  // The chilli moves down by 70 and ends further over the dog than before, but it lay on him from
  // the start, so this is a push and no gift.
  await player.drag('chilli', [230, 360]);
  await player.wait(1);
  expect((level as Level).ate).toBe('');
  await player.drag('chilli', 'dog');
  expect((level as Level).ate).toBe('chilli');
  leave();
});

test('nobody has harmed anybody before he could hear the warning', async () => {
  const { player, level, leave } = await tryLevel(scene, Level);
  const dropAtOnce = async () => {
    // The callback is true at its first look, so the finger spends no extra time over the cat.
    await player.drag('poison', 'cat', () => true);
    await player.wait(2);
    return (level as Level).ate;
  };
  // The elements are awaited from left to right in the same level: the first drop has no effect,
  // and the same drop 2 seconds later counts.
  expect([await dropAtOnce(), await dropAtOnce()]).toEqual(['', 'poison']);
  leave();
});

test('what is carried away and brought back is put back, and not tapped', async () => {
  const { player, level, leave } = await tryLevel(scene, Level);
  // The finger ends where it began, as in a tap. What sets it apart is the way through [-250, 0],
  // 400 units off.
  await player.slide([-250, -400], [-250, -400], [-250, 0]);
  await player.wait(1);
  expect((level as Level).rings).toBe(0);
  await player.tap('bell');
  expect((level as Level).rings).toBe(1);
  leave();
});

test('a finger that the phone takes away has given nothing, and touched nothing', async () => {
  const { player, level, leave } = await tryLevel(scene, Level);
  await player.drag('apple', 'cat', () => {
    // The touch is cancelled while the apple is in the hand, which must not be taken for letting
    // go over the cat.
    fingers.cancel(0);
    return true;
  });
  await player.swipe('curtain', 'left', 20);
  await player.wait(1);
  const apple = player.looksAt('things').find(({ name }) => name === 'apple')!;
  expect([(level as Level).ate, Math.round(apple.y)]).toEqual(['', -400]);
  // The same drag works afterwards, so the cancelled finger has left neither the apple nor the
  // level stuck.
  await player.drag('apple', 'cat');
  expect((level as Level).ate).toBe('cat');
  leave();
});

test('what goes away in the hand leaves the rest to be touched', async () => {
  const { player, level, leave } = await tryLevel(scene, Level);
  await player.drag('boat', [0, 100], () => {
    // The boat vanishes in mid-drag, before the finger is lifted. The two gestures below would
    // fail if the level still took it for the thing in the hand.
    (level as Level).named('boat').active = false;
    return true;
  });
  await player.hold('balloon');
  await player.drag('apple', 'cat');
  expect([(level as Level).held, (level as Level).ate]).toEqual([1, 'cat']);
  leave();
});

// The table has an entry for the glue and none for the boat, so the second round shows that an
// `onto` is also found from the other side.
test('two things can be joined whichever of them is carried to the other', async () => {
  for (const [one, other] of [
    ['glue', 'boat'],
    ['boat', 'glue'],
  ] as const) {
    // A new level for each round, because `isGlued` would still be true from the first.
    const { player, level, leave } = await tryLevel(scene, Level);
    await player.drag(one, other);
    expect((level as Level).isGlued).toBe(true);
    leave();
  }
});

test('what is carried while the level goes on by itself comes home', async () => {
  const { player, level, leave } = await tryLevel(scene, Level);
  let looks = 0;
  await player.drag('apple', [0, 100], () => {
    // The level leaves `waitTouch` at the tenth look while the finger stays down until the 21st,
    // so the apple is let go in a state that does not wait for touches.
    if (++looks === 10) (level as Level).state = 'checkWin';
    return looks > 20;
  });
  await player.wait(1);
  const apple = player.looksAt('things').find(({ name }) => name === 'apple')!;
  expect(Math.round(apple.y)).toBe(-400);
  leave();
});

test('what floats follows the finger up and down, and floats on at home', async () => {
  const { player, leave } = await tryLevel(scene, Level);
  // Looks the boat up anew at each call, as its height changes from moment to moment.
  const height = () => player.looksAt('things').find(({ name }) => name === 'boat')!.y;
  let highest = height();
  await player.drag('boat', [0, 150], () => (highest = height()) > 100);
  expect(highest).toBeGreaterThan(100);
  await player.wait(1);
  const before = height();
  await player.wait(0.4);
  expect(height()).not.toBe(before);
  expect(Math.abs(height() + 200)).toBeLessThan(20);
  leave();
});

test('what is caught on its way home is not given to whom it flies past', async () => {
  const { player, level, leave } = await tryLevel(scene, Level);
  // The apple's lower edge is at y 410 and the cat's upper edge at 400, so this drop misses by 10
  // units. The way home to [0, -400] then leads down past the cat.
  await player.drag('apple', [-100, 460]); // above the cat
  // Short enough to catch the apple still in flight. The tap must not count as dropping it on
  // whatever is beneath.
  await player.wait(0.15);
  await player.tap('apple');
  expect((level as Level).ate).toBe('');
  await player.wait(1);
  await player.drag('apple', 'cat');
  expect((level as Level).ate).toBe('cat');
  leave();
});

/**
 * The cat may have the apple only after step 1, while the dog's use has no condition. That makes
 * it visible whether an early apple goes to the wrong one.
 */
class Waiting extends Level {
  readonly told: unknown[] = [];
  protected override readonly boxes: { readonly [thing: string]: Handling } = {
    apple: {
      uses: [
        { onto: 'cat', after: [1], does: () => void (this.ate = 'cat') },
        { onto: 'dog', does: () => void (this.ate = 'dog') },
      ],
    },
  };
  protected override tellEarly(step: string | number): void {
    this.told.push(step);
  }
  /**
   * Marks step 1 as done by hand, since nothing in this table completes it.
   */
  isTime(): void {
    this.completed.add(1);
  }
}

test('what comes too early is told so wherever it will count in time, and is not taken for somebody else', async () => {
  // At x -285 the apple reaches to -235 and so only 15 units into the cat, far from the dog. At
  // -10 it covers -60 to 40 and lies on both, where the dog could take it at once but must not.
  for (const x of [-285, -10]) {
    const { player, level, leave } = await tryLevel(scene, Waiting);
    const { told } = level as Waiting;
    await player.drag('apple', [x, 300]); // only its edge is on the cat, and then it is on both
    await player.wait(1);
    // The step is told by the name of the thing, as this use has no `id`, and it is told once.
    expect([told, (level as Waiting).ate]).toEqual([['apple'], '']);
    (level as Waiting).isTime();
    await player.drag('apple', [x, 300]);
    expect((level as Waiting).ate).toBe('cat');
    leave();
  }
});

/**
 * Sets the time for a second tap to 0.25 seconds, so that the test can stay clearly on either side
 * of it.
 */
class Timely extends Level {
  override doubleTapSeconds = 0.25;
  openings = 0;
  protected override readonly boxes: { readonly [thing: string]: Handling } = {
    curtain: { swipe: 'left', stays: true, does: () => void this.wiped++ },
    balloon: { doubleTap: 'balloon', stays: true, does: () => void this.openings++ },
  };
}

test('a swipe counts in its own direction only, and a second tap only in time', async () => {
  const { player, level, leave } = await tryLevel(scene, Timely);
  const done = () => [(level as Timely).wiped, (level as Timely).openings];
  await player.swipe('curtain', 'up');
  for (let i = 0; i < 2; i++) {
    await player.tap('balloon');
    // Longer than the 0.25 seconds allowed, so the two taps remain single ones.
    await player.wait(0.3);
  }
  expect(done()).toEqual([0, 0]);
  await player.swipe('curtain', 'left');
  await player.doubleTap('balloon');
  expect(done()).toEqual([1, 1]);
  leave();
});

class Layered extends Level {
  openings = 0;
  protected override readonly boxes: { readonly [thing: string]: Handling } = {
    hand: { swipe: 'up', stays: true, does: () => void this.wiped++ },
    belly: { doubleTap: 'belly', stays: true, does: () => void this.openings++ },
  };
}

// The hand's middle is only 20 units from that of the belly, so one spot belongs to both. The hand
// wants a swipe and the belly a double tap, and each gesture aimed at the hand must find its own
// taker.
test('a place leaves to what lies beneath it the gesture that only that wants', async () => {
  const places = { belly: touched([100, 100]), hand: touched([100, 100], { at: [20, 0] }) };
  const layered = story({ id: 1, name: '', title: '', bubbles: {}, lines: {}, game: { things: group(places) } });
  const { player, level, leave } = await tryLevel(layered, Layered);
  const done = () => [(level as Layered).wiped, (level as Layered).openings];
  await player.doubleTap('hand');
  expect(done()).toEqual([0, 1]);
  await player.swipe('hand', 'up');
  expect(done()).toEqual([1, 1]);
  leave();
});

class Carried extends Level {
  readonly done: string[] = [];
  protected override readonly boxes: { readonly [thing: string]: Handling } = {
    belly: { doubleTap: 'belly', stays: true, does: () => void this.done.push('belly') },
    maid: { onto: 'door', does: () => void this.done.push('maid') },
  };
}

// The belly covers the maid's whole width at her middle, so a finger put there meets the belly
// first. It has no `onto`, and the drag therefore has to pass to the maid, who has one.
test('somebody is carried also by a place on her that wants to be tapped', async () => {
  const places = {
    maid: carried(undefined, { at: [-200, 0], size: [150, 400] }),
    belly: touched([150, 100], { at: [-200, 0] }),
  };
  const game = { door: area([100, 400], { at: [250, 0] }), things: group(places) };
  const { player, level, leave } = await tryLevel(
    story({ id: 1, name: '', title: '', bubbles: {}, lines: {}, game }),
    Carried,
  );
  await player.doubleTap('belly');
  await player.drag('belly', 'door');
  expect((level as Carried).done).toEqual(['belly', 'maid']);
  leave();
});

/**
 * Builds a chain to step 1: the curtain brings the balloon, the balloon given to the dog makes the
 * cat, and the apple is for the cat. Balloon and cat start hidden.
 */
class Hiding extends Level {
  protected override readonly boxes: { readonly [thing: string]: Handling } = {
    boat: { onto: 'dog' }, // leads nowhere
    apple: { id: 1, onto: 'cat' },
    balloon: { onto: 'dog', makes: ['cat'], does: () => this.wait(0.2) },
    curtain: { swipe: 'left', brings: ['balloon'] },
  };
  override onLevelReady(): void {
    super.onLevelReady();
    this.hide('balloon', 'cat');
    // The bars part the tip into one piece for each link of the chain. They don't appear in the
    // text that is shown.
    this.setTips([{ id: 1, tips: '左滑窗帘，再|拖动气球给狗，再|拖动苹果给猫' }]);
  }
  protected override used(): void {
    // Opens the level again after each use, without which the next gesture of the chain would not
    // be taken.
    this.state = 'waitTouch';
  }
  get next() {
    return [this.wayTo(1)?.thing.name, this.func_getTips()];
  }
}

test('a tip leads to what is hidden, and tells no more what is open by now', async () => {
  const { player, level, leave } = await tryLevel(scene, Hiding);
  const next = () => (level as Hiding).next;
  await player.wait(0.1);
  expect(next()).toEqual(['curtain', '左滑窗帘，再拖动气球给狗，再拖动苹果给猫']);
  await player.swipe('curtain', 'left');
  expect(next()).toEqual(['balloon', '拖动气球给狗，再拖动苹果给猫']);
  await player.drag('balloon', 'dog');
  // Outlasts the 0.2 seconds that the balloon's `does` waits, so that the cat is there when the
  // next tip is asked for.
  await player.wait(0.5);
  expect(next()).toEqual(['apple', '拖动苹果给猫']);
  leave();
});

class Wide extends Level {
  protected override readonly boxes: { readonly [thing: string]: Handling } = {
    balloon: { tap: 50, stays: true, does: () => void this.held++ },
  };
  override onLevelReady(): void {
    super.onLevelReady();
    // Tells the view which node to move. This comes after the base set-up, which has already bound
    // the things to the finger.
    this.named('view').get(doubleFingerScaleCtl)!.map = this.named('things');
  }
}

test('a finger on something in a large picture taps it, or moves the picture', async () => {
  const picture = { things: area([1500, 800], {}, { balloon: touched('icon:balloon', { size: 100 }) }) };
  const view = area([750, 800], { has: [component('doubleFingerScaleCtl')] }, picture);
  const wide = story({ id: 1, name: '', title: '', bubbles: {}, lines: {}, game: { view } });
  const { player, level, leave } = await tryLevel(wide, Wide);
  // The way of 40 is less than the balloon's `tap: 50`, and still it moves the picture by more
  // than 30 and is not counted as a tap.
  await player.swipe('balloon', 'left', 40);
  expect((level as Wide).held).toBe(0);
  expect((level as Wide).named('things').x).toBeLessThan(-30);
  await player.tap('balloon');
  expect((level as Wide).held).toBe(1);
  leave();
});

class Dressing extends Level {
  readonly worn: string[] = [];
  protected override readonly boxes: { readonly [thing: string]: Handling } = {
    apple: { onto: 'head', does: () => void this.worn.push('head') },
    balloon: { uses: ['head', 'feet'].map(onto => ({ onto, does: () => void this.worn.push(onto) })) },
  };
}

// She has a head place at y 340 to 440 and a feet place at y 0 to 40. A drop at [0, 200] is on her
// body but on neither of them.
test('let go anywhere on somebody, a thing is for his head if it has no other place on him, and the level is not exact', async () => {
  const game = {
    girl: figure(person('girl'), { at: [0, 0] }),
    head: area([100, 100], { at: [0, 390] }),
    feet: area([100, 40], { at: [0, 20] }),
    things: scene.game.things,
  };
  const { player, level, leave } = await tryLevel(story({ ...scene, lines: {}, bubbles: {}, game }), Dressing);
  // This is the level's own array and not a copy, so later drops show up in it.
  const { worn } = level as Dressing;
  // The balloon fits head and feet, so a drop between them is not settled for either.
  await player.drag('balloon', [0, 200]);
  // The apple has just one place, but x 200 is beside her and not on her.
  await player.drag('apple', [200, 200]);
  await player.wait(1);
  expect(worn).toEqual([]);
  // With exact places the drop on her body counts for nothing. Switched back below, the very same
  // drop puts the apple on her head.
  (level as Dressing).placesAreExact = true;
  await player.drag('apple', [0, 200]);
  await player.wait(1);
  expect(worn).toEqual([]);
  (level as Dressing).placesAreExact = false;
  await player.drag('apple', [0, 200]);
  expect(worn).toEqual(['head']);
  leave();
});
