/*
 * Solves a packing board by dragging numbered pieces, one by one, onto their final spots.
 */
import type { Player } from '../../../player/player.ts';

/** Everything to where it belongs. */
export async function pack(player: Player<`item${number}` | `spot${number}`>, count: number): Promise<void> {
  for (let piece = 1; piece <= count; piece++) {
    await player.drag(`item${piece}`, `spot${piece}`);
    // Outlasts the 0.1 seconds in which a dropped piece slides into place.
    await player.wait(0.5);
  }
}
