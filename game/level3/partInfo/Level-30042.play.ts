/*
 * Plays the level in three ways: straight through, with the two swipes over the crowd saved for
 * last, and by first losing to the incense, reviving and then winning.
 */
import type { Play } from '../../../player/player.ts';
import type scene from './Level-30042.scene.ts';

type Level = Play<typeof scene>;

export const win: Level = async player => {
  await player.drag('skippingRopeBox', 'mainNode');
  await player.swipe('bodyBox', 'down');
  await player.drag('swordBox', 'mainNode');
  await player.swipe('bodyBox', 'up');
  await player.drag('stickyRiceBox', 'mainNode');
  // The blood is hidden until the bag has been opened, so this swipe has to come before the drag.
  await player.swipe('bagBox', 'up');
  await player.drag('chickenBloodBox', 'mainNode');
  await player.drag('clothBox', 'deadBody');
  // Likewise uncovers the charm, which starts hidden behind the statue.
  await player.hold('statueNode');
  await player.drag('charmBox', 'mainNode');
  await player.doubleTap('windowBox');
};

/** Parts that need no thing are asked for in the end. */
export const winWithBareHands: Level = async player => {
  await player.drag('skippingRopeBox', 'mainNode');
  await player.drag('swordBox', 'mainNode');
  await player.drag('stickyRiceBox', 'mainNode');
  await player.swipe('bagBox', 'up');
  await player.drag('chickenBloodBox', 'mainNode');
  await player.drag('clothBox', 'deadBody');
  await player.hold('statueNode');
  await player.drag('charmBox', 'mainNode');
  await player.doubleTap('windowBox');
  // Makes no move for a while, so that the priest can ask for what is left before the swipe that
  // answers him. The upward swipe, step 4, comes first here, the reverse of `win`.
  await player.wait(5);
  await player.swipe('bodyBox', 'up');
  await player.wait(5);
  await player.swipe('bodyBox', 'down');
};

/** Everybody likes incense, people and zombies. */
export const lose: Level = async player => {
  await player.drag('incenseBox', 'mainNode');
  await player.revive();
  await win(player);
};
