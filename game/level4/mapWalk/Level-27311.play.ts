import type { Player } from '../../../player/player.ts';
import { walking } from './walkStory.play.ts';

const SIGN = [-280, -250] as const;
const LISTS = [4, 2, 2, 2, 3];

async function begin(player: Player<'DSlide101' | 'moveRole'>) {
  await player.swipe('DSlide101', 'down');
  await player.drag('moveRole', SIGN);
}

export const { win, lose } = walking(LISTS, 3, begin);
/** High heels for a run: her face swells, and that is forgiven. */
export const { lose: loseWrongShoes } = walking(LISTS, 1, begin, 2);
