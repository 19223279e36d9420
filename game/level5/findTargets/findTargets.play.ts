import type { Player } from '../../../player/player.ts';

/** Finds all that can be seen, whoever stands in front first. */
export async function findAll(player: Player): Promise<void> {
  for (let seen = player.looksAt('clickArea'); seen.length > 0 && !player.isOver; seen = player.looksAt('clickArea')) {
    await player.tap(seen.at(-1)!.name);
    await player.wait(0.3);
  }
}
