import type { Player } from '../../../player/player.ts';

/** Lays the loose pieces, each in its place. */
export async function layAll(player: Player, except: readonly number[] = []): Promise<void> {
  for (const { name } of player.looksAt('pieces')) {
    const id = Number(name.replace('piece', ''));
    if (except.includes(id)) continue;
    await player.drag(name, `slot${id}`);
    await player.wait(0.3);
  }
}
