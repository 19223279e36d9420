/*
 * Builds a tiny scene for each row, drops an apple in it and checks which place was meant. The
 * rows of `ROWS` are dropped twice: once with the rules as they are, and once with the named rule
 * replaced by one that leaves all places, which must change the answer. The plain rows are dropped
 * once. The answer travels through one variable, which the level fills from `does` when a place
 * takes the apple, or from `tellEarly` when it comes too early, then with a question mark.
 */
import { afterEach, expect, test, vi } from 'vitest';
import { person } from '../../art/index.ts';
import { tryLevel } from '../../player/trial.ts';
import { carried, touched } from '../../workshop/kit/boxes.ts';
import { area, figure, group, picture } from '../../workshop/kit/scene.ts';
import { story } from '../../workshop/kit/story.ts';
import type { Items } from '../common/scene.ts';
import { type DropPlace, RULES } from './drops.ts';
import { StepLevel } from './StepLevel.ts';
import type { Use } from './uses.ts';

/** A small scene with an apple in it, and where the finger lets the apple go. */
interface Row {
  /**
   * It has to be a key of `RULES`, because the test swaps out the function under that very name.
   */
  readonly rule: keyof typeof RULES;
  readonly says: string;
  readonly there: Items;
  readonly uses: readonly Use[];
  /**
   * The middle of a 100 wide apple comes to lie here, so it touches what is up to 50 away: at x
   * -285 it still reaches over the cat's edge at -250.
   */
  readonly at: readonly [x: number, y: number];
  /** The place that is meant, if any. Where the apple comes too early, it has a question mark. */
  readonly meant?: string;
}

/**
 * The cat spans x -250 to 50 and the dog -50 to 250. They share a third of their width, just more
 * than `COVERED` (0.3), so the cat counts as lying below the dog. Moving either one can make the
 * rows with both of them prove nothing.
 */
const [cat, dog] = [area([300, 200], { at: [-100, 300] }), area([300, 200], { at: [100, 300] })];
/**
 * The names are parameters because `onto` refers to them. The areas overlap from x -30 to 30, so
 * an apple at 50 is on the right one and only touches the left one.
 */
const people = (mother: string, child: string) => ({
  [mother]: area([200, 420], { at: [-70, 200] }, { she: figure(person('woman'), { at: [0, -210] }) }),
  [child]: area([200, 420], { at: [70, 200] }, { he: figure(person('man'), { at: [0, -210] }) }),
});
/**
 * Head and feet are small places on one person. At y 200 the apple touches neither, so the answer
 * depends on how many places she has in `uses`.
 */
const girl = {
  girl: figure(person('girl')),
  head: area([100, 100], { at: [0, 390] }),
  feet: area([100, 40], { at: [0, 20] }),
};
/**
 * As `when` it keeps a place from taking the apple, while the place still counts as somebody's own
 * and draws the drop away from its neighbour.
 */
const never = () => false;

/**
 * A row without `meant` expects that nobody gets the apple. The order within `uses` matters for
 * `nearest`: without that rule the first place left wins, so the cat is listed before the dog, who
 * is nearer to x 30 (70 against 130).
 */
const ROWS: readonly Row[] = [
  {
    rule: 'harmsOnlyWhenPointedAt',
    says: 'poison that only touches the cat is not for her',
    there: { cat },
    uses: [{ onto: 'cat', harms: true }],
    at: [-100, 180],
  },
  {
    rule: 'harmsOnlyWhenPointedAt',
    says: 'poison on the bare ground beside his legs is not for him',
    there: { man: figure(person('man')) },
    uses: [{ onto: 'man', harms: true }],
    at: [-95, 40],
  },
  {
    rule: 'harmsOnlyWhenPointedAt',
    says: 'poison on the sack beside his legs is not for him',
    there: { man: figure(person('man')), sack: picture('sack', { at: [-95, 40], size: 80 }) },
    uses: [{ onto: 'man', harms: true }],
    at: [-95, 40],
  },
  {
    rule: 'ofSomebodyElse',
    says: 'the child has got his apple, and does not pass this one on to his mother',
    there: people('mother', 'child'),
    uses: [{ onto: 'mother' }, { onto: 'child', when: never }],
    at: [50, 200],
  },
  {
    rule: 'ofSomebodyElse',
    says: 'a man beside the table gets what he never asked for',
    there: { table: area([200, 200], { at: [-120, 300] }), man: figure(person('man'), { at: [60, 100] }) },
    uses: [{ onto: 'table' }],
    at: [25, 300],
  },
  {
    rule: 'ofSomebodyElse',
    says: 'the man beside the window holds his own cup, and the cloth for the window is not his',
    there: {
      window: area([200, 300], { at: [-80, 300] }),
      man: figure(person('man'), { at: [60, 100] }),
      hand: area([80, 80], { at: [60, 300] }),
    },
    uses: [{ onto: 'window' }, { onto: 'hand', when: never }],
    at: [15, 300],
  },
  {
    rule: 'ofAnotherThing',
    says: 'an apple in the bowl beside the cat is not hers',
    there: { cat, bowl: touched([120, 100], { at: [120, 300] }) },
    uses: [{ onto: 'cat' }, { onto: 'bowl', when: never }],
    at: [90, 300],
  },
  {
    rule: 'openBeforeWaiting',
    says: 'the dog waits until the cat has eaten, who sits half behind him',
    there: { cat, dog },
    uses: [
      { id: 1, onto: 'cat' },
      { id: 2, onto: 'dog', after: [1] },
    ],
    at: [40, 300],
    meant: 'cat',
  },
  {
    rule: 'openBeforeWaiting',
    says: 'of two places in one spot the one counts that can take it now',
    there: { cat, lap: area([200, 100], { at: [-100, 290] }) },
    uses: [
      { id: 2, onto: 'lap', after: [1] },
      { id: 3, onto: 'cat' },
    ],
    at: [-100, 280],
    meant: 'cat',
  },
  {
    rule: 'pointedAtFirst',
    says: 'the finger is on the table, though the plate there is nearer',
    there: { table: area([400, 200], { at: [0, 300] }), plate: area([80, 80], { at: [100, 300] }) },
    uses: [{ onto: 'plate' }, { onto: 'table' }],
    at: [160, 300],
    meant: 'table',
  },
  {
    rule: 'nearest',
    says: 'where both sit it is for the nearer one',
    there: { cat, dog },
    uses: [{ onto: 'cat' }, { onto: 'dog' }],
    at: [30, 300],
    meant: 'dog',
  },
];

/** Other drops, which no rule has to decide. */
const PLAIN: readonly Omit<Row, 'rule'>[] = [
  {
    says: 'poison is for the cat where the finger points at her',
    there: { cat },
    uses: [{ onto: 'cat', harms: true }],
    at: [-100, 300],
    meant: 'cat',
  },
  {
    says: 'poison is for the cat as near to her as the level says, wherever the finger is',
    there: { cat },
    uses: [{ onto: 'cat', within: 150, harms: true }],
    at: [-100, 180],
    meant: 'cat',
  },
  {
    says: 'the dog has to wait, and the cat is elsewhere',
    there: { cat, dog },
    uses: [
      { id: 1, onto: 'cat' },
      { id: 2, onto: 'dog', after: [1] },
    ],
    at: [200, 300],
    meant: 'dog?',
  },
  {
    says: 'a hat that is let go close beside her is hers',
    there: girl,
    uses: [{ onto: 'head' }],
    at: [130, 60],
    meant: 'head',
  },
  {
    says: 'only the edge of the cat is touched',
    there: { cat },
    uses: [{ onto: 'cat' }],
    at: [-285, 300],
    meant: 'cat',
  },
  {
    says: 'it comes too early, and is told so also there',
    there: { cat },
    uses: [{ onto: 'cat', after: [1] }],
    at: [-285, 300],
    meant: 'cat?',
  },
  {
    says: 'beside her mother it is still for her',
    there: people('mother', 'child'),
    uses: [{ onto: 'mother' }],
    at: [-200, 200],
    meant: 'mother',
  },
  {
    says: 'let go on her belly a hat is for her head',
    there: girl,
    uses: [{ onto: 'head' }],
    at: [0, 200],
    meant: 'head',
  },
  {
    says: 'one of a crowd takes it for all of them',
    there: { crowd: area([600, 420], { at: [0, 200] }), ...people('left', 'right') },
    uses: [{ onto: 'crowd' }],
    at: [-90, 250],
    meant: 'crowd',
  },
  { says: 'beside her it is for nobody', there: girl, uses: [{ onto: 'head' }], at: [200, 200] },
  {
    says: 'on her belly nobody can tell a shoe from a hat',
    there: girl,
    uses: [{ onto: 'head' }, { onto: 'feet' }],
    at: [0, 200],
  },
];

/** Lets the apple go, and tells for which place that was. */
async function drop({ there, uses, at }: Omit<Row, 'rule'>): Promise<string | undefined> {
  // It stays undefined if no place takes the apple or asks for patience.
  let meant: string | undefined;
  class Level extends StepLevel {
    /**
     * Each use is copied before `does` is added, so the row stays unchanged for its second drop.
     */
    protected override readonly boxes = {
      apple: { uses: uses.map(use => ({ ...use, does: () => void (meant = use.onto) })) },
    };
    override onLevelReady(): void {
      this.initNodeEvent(this.named('game'));
      // Only uses with an `id` are steps and get a tip.
      this.setTips(uses.flatMap(({ id }) => (id === undefined ? [] : { id, tips: '苹果' })));
      this.state = 'waitTouch';
    }
    protected override used(): void {}
    /**
     * A use without an `id` is reported under the name of its box, hence the default 'apple'.
     */
    protected override tellEarly(step: number | string): void {
      meant = `${uses.find(({ id = 'apple' }) => id === step)!.onto}?`;
    }
  }
  // The apple starts far below all the places, so that it touches none before it is dragged.
  const things = group({ apple: carried('icon:red-apple', { at: [0, -400], size: 100 }) });
  const scene = story({ id: 1, name: '', title: '', bubbles: {}, lines: {}, game: { ...there, things } });
  const { player, leave } = await tryLevel(scene, Level);
  await player.drag('apple', at);
  await player.wait(1);
  leave();
  return meant;
}

// `RULES` is shared by all tests: a rule left replaced would falsify the rows after it.
afterEach(() => void vi.restoreAllMocks());

test.each(ROWS)('$rule: $says', async row => {
  expect(await drop(row)).toBe(row.meant);
  // This works because `meantPlace` reads the rules from `RULES` anew at each call.
  vi.spyOn(RULES, row.rule).mockImplementation((places: readonly DropPlace[]) => places);
  expect(await drop(row), 'the rule decides it').not.toBe(row.meant);
});

test.each(PLAIN)('$says', async row => {
  expect(await drop(row)).toBe(row.meant);
});
