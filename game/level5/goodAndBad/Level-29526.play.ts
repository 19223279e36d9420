import type { Play } from '../../../player/player.ts';
import { sort } from './goodAndBad.play.ts';
import type scene from './Level-29526.scene.ts';

type Level = Play<typeof scene>;

async function follow(player: Parameters<Level>[0]): Promise<void> {
  await sort(player, 'bad', 7, 8, 4);
  await player.doubleTap('card4');
  await player.wait(1);
  await sort(player, 'bad', 2);
  await sort(player, 'good', 1);
  await sort(player, 'bad', 12, 9);
}

export const win: Level = async player => {
  await sort(player, 'good', 5);
  await follow(player);
};

/** Five good people are accused. */
export const lose: Level = async player => {
  await sort(player, 'bad', 3, 5, 6, 10, 11);
  await player.revive();
  await follow(player);
};

/** Nobody is accused wrongly, but one card too many is opened before the note is found. */
export const loseCards: Level = async player => {
  await sort(player, 'good', 1, 3, 5, 6, 10, 11);
  await sort(player, 'bad', 7, 8, 4, 12, 9);
  await player.revive();
  await player.doubleTap('card4');
  await player.wait(1);
  await sort(player, 'bad', 2);
};
