import type { Play } from '../../../player/player.ts';
import { sort } from './goodAndBad.play.ts';
import type scene from './Level-29527.scene.ts';

type Level = Play<typeof scene>;

async function follow(player: Parameters<Level>[0]): Promise<void> {
  await sort(player, 'bad', 3, 5, 6, 4, 7);
  await sort(player, 'good', 9, 11);
  await player.doubleTap('card11');
}

export const win: Level = async player => {
  await sort(player, 'good', 10);
  await follow(player);
};

/** Five good people are accused, and the picture tells nobody anything yet. */
export const lose: Level = async player => {
  await sort(player, 'bad', 1, 2, 8, 10, 12);
  await player.revive();
  await follow(player);
};
