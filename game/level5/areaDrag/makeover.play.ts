import type { Player } from '../../../player/player.ts';

/** A thing of the tray goes into a trap, in spite of the warning. */
export async function fallFor(player: Player, trap: string, thing = 'gold1'): Promise<void> {
  for (let i = 0; i < 2; i++) await player.drag(thing, trap);
  await player.revive();
}
