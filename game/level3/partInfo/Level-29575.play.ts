import type { Play } from '../../../player/player.ts';
import type scene from './Level-29575.scene.ts';

type Level = Play<typeof scene>;

export const win: Level = async player => {
  await player.drag('mirrorBox', 'node6');
  await player.swipe('pencilBoxBox', 'up');
  await player.drag('charmBox', 'node1');
  await player.swipe('schoolBagBox', 'up');
  await player.drag('cosmeticsBox', 'node2');
  await player.drag('fictionBox', 'node3');
  await player.drag('mathBookBox', 'node4');
  await player.drag('scissorsBox', 'node5');
  await player.drag('cupBox', 'node6');
  await player.drag('mirrorBox', 'node6');
  await player.drag('clockBox', 'node7');
};

/** The one who sleeps wakes up for money, and takes all others along. */
export const lose: Level = async player => {
  await player.drag('paperMoneyBox', 'node7');
  await player.revive();
  await win(player);
};
