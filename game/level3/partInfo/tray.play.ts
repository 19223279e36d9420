import type { Player } from '../../../player/player.ts';

/** Things of the tray go one by one where they are wanted, from number `next` on. */
export async function deal(player: Player, next: number, areas: readonly number[]): Promise<void> {
  for (const [i, area] of areas.entries()) await player.drag(`gold${next + i}`, `area_${area}`);
}

/** The door is opened before all is ready. */
export async function openEarly(player: Player, door: number): Promise<void> {
  await player.drag('gold1', `area_${door}`);
  await player.revive();
}

/** The same from the top of a heap. */
export async function dealFromHeap(player: Player, areas: readonly number[]): Promise<void> {
  for (const [i, area] of areas.entries()) await player.drag(`gold${areas.length - i}`, `area_${area}`);
}
