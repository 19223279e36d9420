import type { Play } from '../../../player/player.ts';

/** Taps the tiles in the order of their questions. */
export async function pickAll(player: Parameters<Play<never>>[0], count: number): Promise<void> {
  for (let id = 1; id <= count; id++) await player.tap(`tile${id}` as never);
}
