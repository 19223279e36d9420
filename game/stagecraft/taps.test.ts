/*
 * Proves by small scenes what each rule in `taps.ts` decides. A row holds a scene, the uses of its
 * things, what the player does and who should take it; `play` builds a level from that and returns
 * the names gathered in `taken`. Each row is played twice, the second time with its rule silenced,
 * and must then end differently. The last test ties the rows to the rules, so neither can be added
 * or moved alone.
 */
import { afterEach, expect, test, vi } from 'vitest';
import { person } from '../../art/index.ts';
import { middleOf, type Point } from '../../engine/geometry.ts';
import { Node } from '../../engine/node.ts';
import { Skeleton } from '../../engine/skeleton.ts';
import { stage } from '../../engine/stage.ts';
import { pass, quickHands } from '../../player/play.ts';
import { tryLevel } from '../../player/trial.ts';
import { carried, touched } from '../../workshop/kit/boxes.ts';
import { area, component, figure, group, picture } from '../../workshop/kit/scene.ts';
import { story } from '../../workshop/kit/story.ts';
import { doubleFingerScaleCtl } from '../common/component/doubleFingerScale/doubleFingerScaleCtl.ts';
import type { Items } from '../common/scene.ts';
import { StepLevel } from './StepLevel.ts';
import { faceOf } from './sights.ts';
import { COMES, HEARD, ON_THING } from './taps.ts';
import type { Use } from './uses.ts';

const RULES = { ...COMES, ...HEARD, ...ON_THING };
type Name = keyof typeof RULES;

/** A level with a few things in it. */
class Trial extends StepLevel {
  /** What has been used, and the buttons that were pressed. */
  readonly taken: string[] = [];
  /**
   * Both `soFar` and `meantFor` answer with this number, so raising it is all it takes to make an
   * earlier touch out of date.
   */
  question = 1;
  /** The bell is an answer, and brings the next question. */
  asks = false;
  take(name: string): void {
    this.taken.push(name);
    if (this.asks) this.question++;
  }
  /** Somebody acts or speaks for so long, while the player does this. */
  async during(seconds: number, act: () => Promise<unknown>): Promise<void> {
    // This state makes the level busy. The player acts first and the seconds are counted after
    // that, so a touch made in `act` waits at least so long.
    this.state = 'checkWin';
    await act();
    await pass(seconds);
    this.state = 'waitTouch';
  }
  override get soFar(): string {
    return `${this.question}`;
  }
  override meantFor(): string {
    return `${this.question}`;
  }
  protected override used(): void {}
}

/** What a player does in a small scene, and who takes it. */
interface Row {
  readonly rule: Name;
  readonly says: string;
  readonly there: Items;
  readonly uses: Readonly<Record<string, Use>>;
  readonly touch: (level: Trial) => Promise<unknown>;
  /**
   * In the order of use, and empty where the touch must come to nothing.
   */
  readonly takes: readonly string[];
}

const bell = { bell: touched('icon:bell', { size: 100 }) };
/** A picture to zoom and move. */
const LARGE = {
  view: area([750, 800], { has: [component('doubleFingerScaleCtl')] }, { map: area([1500, 800], {}, bell) }),
};
const tapped = { tap: 30, stays: true } as const;

async function press(at: Point, to = at, seconds = 0.05): Promise<void> {
  quickHands.down(at);
  await pass(seconds);
  // Compares the objects, not their coordinates: without a second point the default is the very
  // same object and the finger doesn't move. An equal point made anew would count as a move.
  if (to !== at) quickHands.move(to);
  quickHands.up();
  await pass(0.1);
}
const tap = (level: Trial, name: string) => press(level.named(name).worldMiddle);
const beside = (level: Trial, name: string, x: number, y = 0) => {
  const middle = level.named(name).worldMiddle;
  return { x: middle.x + x, y: middle.y + y };
};

const ROWS: readonly Row[] = [
  {
    rule: 'ofTheGame',
    says: 'a button of the game works while somebody speaks',
    there: bell,
    uses: {},
    // The button hangs on the stage's root, outside the level's layer, which makes it the game's.
    // It notes `late` if it is only heard once the talk has ended.
    touch: level => {
      const button = stage.root.add(Object.assign(new Node('button'), { width: 100, height: 100 }));
      button.on('touchStart', () => level.taken.push(level.state === 'checkWin' ? 'button' : 'late'));
      return level.during(0.2, () => press(button.worldMiddle)).then(() => button.destroy());
    },
    takes: ['button'],
  },
  {
    rule: 'ofThePlaceBeside',
    says: 'the ear of a bear is for the place on his belly, as there is no other',
    there: { bear: picture('icon:teddy-bear', { size: 200 }), belly: touched([150, 150], { at: [0, -20] }) },
    uses: { belly: tapped },
    // The bear reaches 100 from his middle, and the belly 75 to the side. At 90 the finger is on
    // his picture but beside the place.
    touch: level => press(beside(level, 'bear', 90, 90)),
    takes: ['belly'],
  },
  {
    rule: 'ofTheThingBeside',
    says: 'a thumb that lands just beside a bell in a large picture rings it',
    there: LARGE,
    uses: { bell: tapped },
    // The bell ends 50 from its middle, so 62 is 12 beside it, within the 16 that a thumb may miss
    // by.
    touch: level => press(beside(level, 'bell', 62)),
    takes: ['bell'],
  },
  {
    rule: 'afterTheEnd',
    says: 'when it is lost nothing is heard any more',
    there: bell,
    uses: {},
    // The bell listens by itself here, without a use, so that any touch that still gets through
    // leaves its name.
    touch: level => {
      level.named('bell').on('touchStart', () => level.taken.push('bell'));
      level.state = 'over';
      return tap(level, 'bell');
    },
    takes: [],
  },
  {
    rule: 'whileBusy',
    says: 'a bell that is rung while somebody speaks rings when he has ended',
    there: bell,
    uses: { bell: tapped },
    touch: level => level.during(1, () => tap(level, 'bell')),
    takes: ['bell'],
  },
  {
    rule: 'afterOthers',
    says: 'who beats the drum while his early touch is still made up for is heard after that',
    there: { drum: touched('icon:drum', { size: 100 }), bell: touched('icon:bell', { at: [0, 200], size: 100 }) },
    uses: { bell: tapped, drum: tapped },
    touch: async level => {
      const { worldMiddle } = level.named('bell');
      // The middle is given twice only to reach the third parameter. Held for half a second, the
      // early touch is still being made up for when the drum is beaten 0.1 seconds after the talk.
      await level.during(0.5, () => press(worldMiddle, worldMiddle, 0.5));
      await pass(0.1);
      await tap(level, 'drum');
    },
    takes: ['bell', 'drum'],
  },
  {
    rule: 'repeatsTheLast',
    says: 'a second quick tap does not answer the question that the first has brought',
    there: bell,
    uses: { bell: tapped },
    touch: async level => {
      // The first tap raises `question` from 1 to 2, so the second one, made at once, was meant
      // for what is no longer asked.
      level.asks = true;
      await tap(level, 'bell');
      await tap(level, 'bell');
    },
    takes: ['bell'],
  },
  {
    rule: 'repeatsTheLast',
    says: 'who taps through a talk has not rung the bell that comes after it',
    there: bell,
    uses: { bell: tapped },
    touch: async level => {
      const there = level.named('bell');
      // The bell is hidden during the talk and comes up under the thumb. The second finger lands
      // about 0.55 seconds after the first, soon enough to count as tapping on.
      there.active = false;
      await level.during(0.3, () => press(there.worldMiddle));
      there.active = true;
      await pass(0.1);
      await press(there.worldMiddle);
    },
    takes: [],
  },
  {
    rule: 'tooLate',
    says: 'after a long scene nobody remembers the bell',
    there: bell,
    uses: { bell: tapped },
    // Nine seconds are more than the 8 of `KEPT_SECONDS`; the row for `whileBusy` waits for only
    // one, and its bell still rings.
    touch: level => level.during(9, () => tap(level, 'bell')),
    takes: [],
  },
  {
    rule: 'ofWhatHasGone',
    says: 'where the bell was there is a drum by now',
    there: { drum: touched('icon:drum', { size: 100 }), ...bell },
    uses: { drum: tapped, bell: tapped },
    // The bell comes last in the scene and lies on the drum. Once it is gone, the waiting touch
    // would find the drum in its place.
    touch: level => level.during(1, () => tap(level, 'bell').then(() => void (level.named('bell').active = false))),
    takes: [],
  },
  {
    rule: 'ofTheLastQuestion',
    says: 'the bell calls the next one by now',
    there: bell,
    uses: { bell: tapped },
    // The touch was made under question 1 and is looked at again under question 2: the bell is
    // still there, but serves somebody else.
    touch: level => level.during(1, () => tap(level, 'bell').then(() => void level.question++)),
    takes: [],
  },
  {
    rule: 'ofThePersonBefore',
    says: 'a tap on his face does not open the door behind him',
    there: {
      door: touched('door', { stands: [0, -300], size: [300, 500] }),
      man: figure(person('man'), { at: [80, -300] }),
    },
    uses: { door: tapped },
    // The door is 300 wide around 0, so the man at 80 stands before it. His face is looked up in
    // the level, as its place depends on how he is drawn.
    touch: level => press(middleOf(faceOf(level.named('man').get(Skeleton)!)!)),
    takes: [],
  },
  {
    rule: 'ofTheWhole',
    says: 'the maid is carried to the door also by her belly, which wants to be tapped',
    there: {
      door: area([100, 400], { at: [250, 0] }),
      maid: carried(undefined, { at: [-200, 0], size: [150, 400] }),
      belly: touched([150, 100], { at: [-200, 0] }),
    },
    uses: { belly: tapped, maid: { onto: 'door' } },
    // The belly is no child of the maid but lies over her, at the same middle. The pull starts
    // there, and as the belly has only a tap, the maid has to be found beneath the finger.
    touch: level => press(beside(level, 'belly', 0), level.named('door').worldMiddle),
    takes: ['maid'],
  },
  {
    rule: 'ofThePictureAround',
    says: 'who moves a large picture has not rung the bell in it',
    there: LARGE,
    uses: { bell: tapped },
    touch: level => {
      // The view is told here which node it moves. The 25 units to the side must exceed its
      // `moveOffset`, or the touch would still be the bell's.
      level.named('view').get(doubleFingerScaleCtl)!.map = level.named('map');
      return press(beside(level, 'bell', 0), beside(level, 'bell', 25));
    },
    takes: [],
  },
  {
    rule: 'ofWhatLiesBeneath',
    says: 'her hand wants to be lifted, and leaves a tap to the belly on which it lies',
    there: { belly: touched([100, 100]), hand: touched([100, 100], { at: [20, 0] }) },
    uses: { belly: tapped, hand: { swipe: 'up' } },
    // The middle of the hand is at 20, and the belly reaches to 50, so the tap is over both.
    touch: level => tap(level, 'hand'),
    takes: ['belly'],
  },
];

/** Lets the player touch something, and tells what has taken it. */
async function play({ there, uses, touch }: Row): Promise<readonly string[]> {
  class Level extends Trial {
    /**
     * Each use gets a `does` that only notes the thing's name. The arrow function keeps `this` as
     * the level.
     */
    protected override readonly boxes = Object.fromEntries(
      Object.entries(uses).map(([name, use]) => [name, { ...use, does: () => void this.take(name) }]),
    );
    override onLevelReady(): void {
      this.initNodeEvent(this.named('game'));
      this.state = 'waitTouch';
    }
  }
  const scene = story({ id: 1, name: '', title: '', bubbles: {}, lines: {}, game: { things: group(there) } });
  const { level, leave } = await tryLevel(scene, Level);
  await pass(0.5);
  await touch(level as Level);
  // Gives touches that have waited the time to happen before the level is left.
  await pass(1);
  leave();
  return (level as Level).taken;
}

// A silenced rule would otherwise stay silent for all rows after it.
afterEach(() => void vi.restoreAllMocks());

test.each(ROWS)('$rule: $says', async row => {
  expect(await play(row)).toEqual(row.takes);
  // The spy has to go on the list that `taps.ts` itself reads. `RULES` is a merged copy, and a
  // change to it would reach nobody.
  const rules: object = [COMES, HEARD, ON_THING].find(list => row.rule in list)!;
  // `undefined` means that a rule has no answer, so the next one is asked, as if this one didn't
  // exist.
  vi.spyOn(rules as typeof RULES, row.rule).mockReturnValue(undefined as never);
  expect(await play(row), 'the rule decides it').not.toEqual(row.takes);
});

test('every rule has its row', () => {
  // The set counts a rule with two rows once, at its first row. The arrays are compared in order,
  // so a new rule needs its row at the same place among the others.
  expect([...new Set(ROWS.map(({ rule }) => rule))]).toEqual(Object.keys(RULES));
});
