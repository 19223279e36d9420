import type { Player } from '../../../player/player.ts';

/** The plan in its twelve blocks, until he is there. */
export async function plan(player: Player): Promise<void> {
  for (let block = 1; block <= 12; block++) await player.drag(`pian${block}`, `kong${block}`);
  await player.until(() => !player.sees('plan') && !player.sees('way'), 'he does not get there');
}
export async function tie(player: Player, ...pieces: readonly number[]): Promise<void> {
  for (const piece of pieces) await player.drag(`ropei${piece}`, 'nanTouch');
}
