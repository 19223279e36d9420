import type { Player } from '../../../player/player.ts';
import { work } from './toolJob.play.ts';

/** In any order, and each thing in its own place: a hat on the feet is no shoe. */
export const win = async (player: Player) => {
  await player.drag('hat', 'feet');
  await work(
    player,
    'bell sole',
    'bottle armpit',
    'soup mouth',
    'goggles eyes',
    'quilt shoulder',
    'earmuffs ear',
    'gloves feet',
    'boots hand',
    'cream cheek',
    'tissue nose',
    'scarf waist',
    'kneePads knee',
    'hat crown',
    'belt neck',
    'sled topmost',
    'ankles ankle',
    'band brow',
    'patch bottom',
    'sleeves arm',
    'longJohns thighs',
    'vest chest',
    'belly tummy',
  );
};
