import type { Player } from '../../../player/player.ts';

export type StrictRunner = Player<'itemLayout' | 'wall' | 'moveRole' | 'item1' | 'item2' | 'RSlideWall'>;

/** At this height something is caught, or has fallen past. */
const LINE = -220;
const LANE = 160;
/** Where the finger takes the runner. */
const GROUND = -310;

const nextItem = (player: StrictRunner) =>
  player
    .looksAt('itemLayout')
    .filter(({ y }) => y > LINE)
    .sort((one, other) => one.y - other.y)[0];

/** Catches what is good and lets the rest fall past, until the wall comes. Whoever is greedy does it the other way round. */
async function catchItems(player: StrictRunner, isGreedy: boolean): Promise<void> {
  while (!player.sees('wall')) {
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
    await player.drag('moveRole', [isWanted ? item.x : item.x > 0 ? -LANE : LANE, GROUND], hasPassed);
  }
}

type Choice = 'item1' | 'item2' | 'neither' | 'both';
async function pass(player: StrictRunner, choice: Choice): Promise<void> {
  if (choice === 'both') await player.swipe('RSlideWall', 'right');
  else if (choice !== 'neither') await player.drag('moveRole', choice, () => !player.sees('wall'));
  await player.until(() => !player.sees('wall'), 'the wall does not arrive');
}

/** Through one wall after the other, with what falls before each. At one of them the runner may take what is bad. */
export const strictly =
  (choices: readonly Choice[], greedyAt?: number) =>
  async (player: StrictRunner): Promise<void> => {
    await player.tap('moveRole'); // nothing falls before
    for (const [i, choice] of choices.entries()) {
      await catchItems(player, i === greedyAt);
      await pass(player, choice);
    }
  };
