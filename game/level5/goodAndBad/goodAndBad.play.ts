import type { Player } from '../../../player/player.ts';

/** Says what they are, and opens their cards. */
export async function sort(
  player: Player<'btn1' | 'btn2' | `card${number}`>,
  as: 'good' | 'bad',
  ...people: number[]
): Promise<void> {
  await player.tap(as === 'good' ? 'btn1' : 'btn2');
  for (const id of people) {
    await player.tap(`card${id}`);
    await player.wait(1.5);
  }
}
