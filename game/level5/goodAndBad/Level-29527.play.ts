import type { Play } from '../../../player/player.ts';
import { sort } from './goodAndBad.play.ts';
import type scene from './Level-29527.scene.ts';

type Level = Play<typeof scene>;

async function follow(player: Parameters<Level>[0]): Promise<void> {
  await sort(player, 'bad', 3, 8, 5);
  await player.doubleTap('card5');
  await player.wait(1);
  await sort(player, 'bad', 1);
  await sort(player, 'good', 12);
  await sort(player, 'bad', 6, 4);
}

export const win: Level = async player => {
  await sort(player, 'good', 10);
  await follow(player);
};

/** Five good people are accused. */
export const lose: Level = async player => {
  await sort(player, 'bad', 2, 7, 9, 10, 11);
  await player.revive();
  await follow(player);
};
