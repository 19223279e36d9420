import type { Play } from '../../../player/player.ts';
import { sort } from './goodAndBad.play.ts';
import type scene from './Level-29528.scene.ts';

type Level = Play<typeof scene>;

async function follow(player: Parameters<Level>[0]): Promise<void> {
  await sort(player, 'bad', 8, 7, 2);
  await sort(player, 'good', 12);
  await sort(player, 'bad', 3, 6, 4);
}

export const win: Level = async player => {
  await sort(player, 'good', 5);
  await follow(player);
};

/** Five good people are accused. */
export const lose: Level = async player => {
  await sort(player, 'bad', 1, 5, 9, 10, 11);
  await player.revive();
  await follow(player);
};

/** The last bad one is taken for a good one, and that is a mistake too many. */
export const loseAtLast: Level = async player => {
  await sort(player, 'bad', 1, 5, 9, 10, 8, 7, 2, 3, 6);
  await sort(player, 'good', 4);
  await player.revive();
};
