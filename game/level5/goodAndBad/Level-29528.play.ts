import type { Play } from '../../../player/player.ts';
import { sort } from './goodAndBad.play.ts';
import type scene from './Level-29528.scene.ts';

type Level = Play<typeof scene>;

async function follow(player: Parameters<Level>[0]): Promise<void> {
  await sort(player, 'bad', 6, 11, 9);
  await sort(player, 'bad', 1);
  await sort(player, 'good', 4);
  await sort(player, 'bad', 12, 7);
}

export const win: Level = async player => {
  await sort(player, 'good', 2);
  await follow(player);
};

/** Five good people are accused. */
export const lose: Level = async player => {
  await sort(player, 'bad', 2, 3, 5, 8, 10);
  await player.revive();
  await follow(player);
};
