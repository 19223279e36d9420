import type { Play } from '../../../player/player.ts';
import type scene from './Level-30010.scene.ts';

type Level = Play<typeof scene>;
type Player = Parameters<Level>[0];

const PLACES = [-250, -200, -150, -100, -50, 0, 50, 100, 150, 200, 250];
/** A word so near the mouth is eaten, also on the way. */
const REACH = 100;

/** Stands where most of these kinds come down and least of the rest. */
async function eats(player: Player, ...kinds: readonly string[]) {
  let here = 0;
  while (!player.isOver) {
    const words = player.looksAt('falls').filter(({ y }) => y > -450 && y < 100);
    const worth = (place: number) =>
      words.reduce(
        (sum, { name, x, y }) => {
          const from = y < -200 ? here : place;
          const isEaten = x > Math.min(from, place) - REACH && x < Math.max(from, place) + REACH;
          return isEaten ? sum + (kinds.includes(name) ? 1 : -2) / (y + 500) : sum;
        },
        -Math.abs(place - here) / 1e7,
      );
    const best = PLACES.toSorted((one, other) => worth(other) - worth(one))[0]!;
    if (best === here) await player.wait(0.1);
    else await player.drag('eater', [best, -400]);
    here = best;
  }
}

export const win: Level = player => eats(player, 'dishes');

/** Five bread cars, or one bomb, or nothing at all. */
export const lose: Level = player => eats(player, 'others');
export const loseAtOnce: Level = player => eats(player, 'bangs');
export const loseHungry: Level = async player => {
  while (!player.isOver) await eats(player);
};
