import type { Player } from '../../../player/player.ts';

type Dials = Player<`less${number}` | `more${number}` | 'okBtn'>;

/** Turns each dial on to its choice, from 0. */
export async function dial(player: Dials, answer: string): Promise<void> {
  for (const [i, choice] of [...answer].entries()) {
    for (let turned = 0; turned < Number(choice); turned++) await player.tap(`more${i + 1}`);
  }
}
