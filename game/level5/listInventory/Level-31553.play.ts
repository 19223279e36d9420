/*
 * Plays a cleaning level to one win and two losses, from shared steps that empty it and then clean
 * it. What must be thrown out or put away is read from the running game by the start of its name,
 * so the scripts hold no list of it.
 */
import type { Player } from '../../../player/player.ts';
import { work } from './toolJob.play.ts';

/** All that lies there with such a name. */
const heap = (player: Player, kind: string) =>
  player
    .looksAt('maskNode')
    .map(({ name }) => name)
    .filter(name => name.startsWith(kind));

async function empty(player: Player) {
  await work(player, 'plug down', 'tap shutDoor');
  await work(player, ...heap(player, 'old-').map(thing => `${thing} bin`));
}
/**
 * The order counts, and cleaner and rag each come twice.
 */
const INSIDE = ['salt', 'dryer', 'shovel', 'cleaner', 'sponge', 'rag', 'cleaner', 'brush', 'soda', 'rag'];
const clean = (player: Player, steps = INSIDE.length) =>
  work(player, ...INSIDE.slice(0, steps).map(tool => `${tool} inner`));

export const win = async (player: Player) => {
  await empty(player);
  await clean(player);
  await player.until(() => heap(player, 'new-').length > 0, 'nobody has been shopping');
  // "new-2-carrot" belongs on the second shelf
  await work(player, ...heap(player, 'new-').map(thing => `${thing} shelf_${thing.split('-')[1]}`));
  await player.swipe('plug2', 'up');
};

/** Water, where a cloth would do. */
export const lose = async (player: Player) => {
  await empty(player);
  // Five steps end with the sponge, so a rag is due when the gun comes.
  await clean(player, 5);
  await player.drag('gun', 'inner');
};

export const loseEmpty = async (player: Player) => {
  await empty(player);
  await clean(player);
  // Plugged in while the shelves are still empty.
  await player.swipe('plug2', 'up');
};
