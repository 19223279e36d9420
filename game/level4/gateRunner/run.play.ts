import type { Player } from '../../../player/player.ts';

const OPENINGS = { RSlideWall: 'right', LSlideWall: 'left', LSlideWall2: 'left' } as const;
const TAPPED = ['doubleClickWall', 'clickWall'] as const;
export type Runner = Player<
  | 'itemLayout'
  | 'lifted'
  | 'wall'
  | 'glimmer'
  | 'moveRole'
  | 'moveTool'
  | 'moveJu'
  | 'apo'
  | 'shu'
  | 'man'
  | 'HSlideRole'
  | 'role'
  | 'item0'
  | 'item1'
  | 'item2'
  | keyof typeof OPENINGS
  | (typeof TAPPED)[number]
>;

/** Where the finger takes the runner. */
const GROUND = -310;
const [LANE, CARD, MIDDLE] = [160, 122, 0];
/** Lanes that begin close together lead apart. */
const laneOf = (x: number, lane: number) => (Math.abs(x) < 10 ? MIDDLE : Math.sign(x) * lane);

/** A thing that has fallen past the runner doesn't count any more. How high he catches depends on what he has become. */
function nextItem(player: Runner) {
  const line = player.looksAt('lifted').find(({ name }) => name === 'box')?.y;
  if (line === undefined) return undefined; // it is over
  return player
    .looksAt('itemLayout')
    .filter(({ y }) => y > line + 10)
    .sort((one, other) => one.y - other.y)[0];
}

/** Catches what is good and lets the rest fall past, until the wall comes. Whoever is greedy does it the other way round. */
async function catchItems(player: Runner, isGreedy: boolean, lane: number): Promise<void> {
  while (!player.sees('wall') && !player.isOver) {
    const item = nextItem(player);
    if (!item) {
      await player.wait(0.1);
      continue;
    }
    let { y } = item;
    const hasPassed = () => {
      const next = nextItem(player)?.y ?? Number.POSITIVE_INFINITY;
      const isOther = next > y;
      y = next;
      return isOther;
    };
    const isWanted = item.name.startsWith('good') !== isGreedy;
    await player.drag('moveRole', [isWanted ? laneOf(item.x, lane) : item.x > 0 ? -lane : lane, GROUND], hasPassed);
  }
}

/**
 * The choice at a wall: one of the two, nothing, or what a gesture on the wall brings out, which may have to be taken as well.
 */
export type Choice =
  'item1' | 'item2' | 'neither' | 'open' | 'openAndTake' | `use ${'wall' | 'glimmer' | 'role' | 'man'}`;

async function open(player: Runner): Promise<void> {
  for (const [handle, way] of Object.entries(OPENINGS) as [keyof typeof OPENINGS, 'left' | 'right'][])
    if (player.sees(handle)) await player.swipe(handle, way);
  for (const handle of TAPPED)
    if (player.sees(handle)) await (handle === 'clickWall' ? player.tap(handle) : player.doubleTap(handle));
}

export async function pass(player: Runner, choice: Choice): Promise<void> {
  await player.until(() => player.sees('wall'), 'no wall comes');
  if (choice.startsWith('open')) await open(player);
  if (choice.startsWith('use')) await player.drag('moveTool', choice.slice(4) as 'wall');
  if (choice !== 'open' && player.sees('wall')) {
    const card = choice === 'openAndTake' ? 'item0' : choice.startsWith('use') ? 'item1' : choice;
    const { x = 0 } = player.looksAt('wall').find(({ name }) => name === card) ?? {};
    await player.drag('moveRole', [laneOf(x, CARD), GROUND], () => !player.sees('wall'));
  }
  await player.until(() => !player.sees('wall'), 'the wall does not arrive');
}

/** How far the lanes are apart. */
interface Rules {
  readonly lane?: number;
}

/** Through one wall after the other, with what falls before each. At one of them the runner may take what is bad. */
export const runs =
  (choices: readonly Choice[], { greedyAt, lane = LANE }: Rules & { greedyAt?: number } = {}) =>
  async (player: Runner): Promise<void> => {
    await player.tap('moveRole'); // when the run has begun
    for (const [i, choice] of choices.entries()) {
      await catchItems(player, i === greedyAt, lane);
      await pass(player, choice);
    }
  };

/** Right to the end, wrong at the second wall, and with one helping of what is bad. */
export const runsOf = (choices: readonly Choice[], rules: Rules = {}) => ({
  win: runs(choices, rules),
  lose: runs(
    choices.map((choice, i) => (i === 1 ? 'item2' : choice)),
    rules,
  ),
  loseByCatching: runs(choices, { ...rules, greedyAt: 2 }),
});
/** So many walls, and the right thing at each of them but the last ones. */
export const walls = (count: number, ...last: readonly Choice[]): readonly Choice[] => [
  ...Array<Choice>(count - last.length).fill('item1'),
  ...last,
];
