import type { Player } from '../../../player/player.ts';

type Runner = Player<'wall' | 'HSlideRole' | 'USlideWall' | 'item1' | 'item2'>;

/** Runs into one of the two, wherever it stands; `both` slides them together first. */
export async function meet(player: Runner, what: 'item1' | 'item2' | 'both'): Promise<void> {
  await player.until(() => player.sees('wall'), 'no wall comes');
  if (what === 'both') await player.swipe('USlideWall', 'up');
  else {
    const [one, other] = (['item1', 'item2'] as const).map(
      name => player.looksAt('wall').find(seen => seen.name === name)!,
    );
    await player.swipe('HSlideRole', one!.y > other!.y === (what === 'item1') ? 'up' : 'down');
  }
  await player.until(() => !player.sees('wall'), 'the wall does not arrive');
}
