import type { Player } from '../../../player/player.ts';

type Runner = Player<'role' | 'wall' | 'HSlideRole' | 'USlideWall' | 'item1' | 'item2'>;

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

/** The same where each swipe lets two runners change places. */
export async function meetBySwapping(player: Runner, what: 'item1' | 'item2' | 'both'): Promise<void> {
  if (what === 'both') return meet(player, what);
  await player.until(() => player.sees('wall'), 'no wall comes');
  const heights = player.looksAt('wall').filter(({ name }) => /^item[12]$/.test(name));
  const [one, other] = [heights.find(({ name }) => name === what)!, heights.find(({ name }) => name !== what)!];
  const [runner] = player.looksAt('role');
  const isAbove = runner!.y > (one.y + other.y) / 2;
  if (isAbove !== one.y > other.y) await player.swipe('HSlideRole', 'up');
  await player.until(() => !player.sees('wall'), 'the wall does not arrive');
}
