import type { Player } from '../../../player/player.ts';

/** Lays loose pieces, each in its place. */
async function lay(player: Player, pieces: readonly number[]): Promise<void> {
  for (const id of pieces) {
    await player.drag(`piece${id}`, `slot${id}`);
    await player.wait(0.3);
  }
}

/** All that can be seen, except some, and those last that have to wait for others. */
export async function layAll(
  player: Player,
  except: readonly number[] = [],
  last: readonly number[] = [],
): Promise<void> {
  const seen = player.looksAt('pieces').map(({ name }) => Number(name.replace('piece', '')));
  const all = seen.filter(id => !except.includes(id)).toSorted((one, other) => one - other);
  await lay(
    player,
    all.filter(id => !last.includes(id)),
  );
  await lay(
    player,
    last.filter(id => all.includes(id)),
  );
}
