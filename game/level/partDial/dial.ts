import type { Player } from '../../../player/player.ts';

type Dials = Player<`less${number}` | `more${number}` | 'okBtn'>;

/** Turns each dial to its choice, from the one before. */
export async function dial(player: Dials, answer: string, before = '0000'): Promise<void> {
  for (const [i, choice] of [...answer].entries()) {
    const turns = Number(choice) - Number(before[i]);
    for (let turned = 0; turned < Math.abs(turns); turned++) await player.tap(`${turns > 0 ? 'more' : 'less'}${i + 1}`);
  }
  await player.until(() => player.sees('okBtn'), 'he still describes it');
}
