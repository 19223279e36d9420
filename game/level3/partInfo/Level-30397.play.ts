import type { Play } from '../../../player/player.ts';
import type scene from './Level-30397.scene.ts';

type Level = Play<typeof scene>;

export const win: Level = async player => {
  await player.drag('posterBox', 'lock1');
  await player.drag('fireBox', 'lock1');
  await player.swipe('pocketBox', 'up');
  await player.drag('phoneBox', 'lock2');
  await player.drag('posterBox', 'lock3');
  await player.drag('shoesBox', 'lock4');
  await player.drag('lipPrintBox', 'lock5');
  await player.drag('soilBox', 'newspaperNode');
  await player.drag('paperKeyBox', 'lock6');
  await player.drag('cheeseBox', 'holeNode');
  await player.drag('mouseBox', 'lock7');
  await player.drag('pineapple1Box', 'manNode');
  await player.drag('pineapple2Box', 'lock8');
  await player.tap('handleBox');
  await player.drag('shitBox', 'lock9');
};

/** The stone bounces off. */
export const lose: Level = async player => {
  await player.drag('stoneBox', 'lock3');
  await player.revive();
  await win(player);
};
