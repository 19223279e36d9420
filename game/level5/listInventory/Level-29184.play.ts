/*
 * Plays the level to its win: one piece in a wrong place, then all eighteen in exactly the reverse
 * order of the step table.
 */
import type { Player } from '../../../player/player.ts';
import { work } from './toolJob.play.ts';

/** In any order, but no boots on the head. */
export const win = async (player: Player) => {
  // Step 3 takes them only at the feet, so they are still there for work.
  await player.drag('boots', 'crownPlace');
  await work(
    player,
    'perfume armpit',
    'fan collar',
    'sword hand',
    'pearls neck',
    'flags back',
    'cape shoulder',
    'beard chin',
    'crown crownPlace',
    'band temple',
    'rouge cheek',
    'brows eyebrow',
    'base nose',
    'tail waist',
    'robe body',
    'pads belly',
    'boots feet',
    'under chest',
    'towel brow',
  );
};
