import type { Player } from '../../../player/player.ts';
import { work } from './toolJob.play.ts';

const to = (place: string, ...things: readonly string[]) => things.map(thing => `${thing} ${place}`);
const FLOOR = [...to('dogArea', 'bone', 'quilt', 'song'), ...to('floor', 'broom', 'sack', 'socks', 'oil')];
const REST = [
  ...to('bells', 'cotton', 'scissors'),
  ...to('top', 'feather', 'fan', 'cheese', 'stick', 'glove', 'spoon'),
  ...to('locks', 'hairpin', 'birthday', 'magnet'),
];
const OWL = to('owl', 'cloth', 'photo');
const STEP = to('step', 'stool', 'books', 'pot');

export const win = (player: Player) => work(player, ...REST, ...OWL, ...FLOOR, ...STEP);

/** A pot over the clock: nothing else goes over it, and he stands too low. That shows when the shelves are empty. */
export const lose = async (player: Player) => {
  await work(player, ...REST, 'photo owl', ...FLOOR, 'stool step', 'books step', 'pot owl', 'cloth owl');
  await player.revive();
  await work(player, 'pot step', 'cloth owl');
};

/** Bells sound the better for oil. */
export const loseTries = async (player: Player) => {
  for (let i = 0; i < 5; i++) await player.drag('oil', 'bells');
  await player.revive();
  await win(player);
};
