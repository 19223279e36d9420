import type { Play } from '../../../player/player.ts';
import type scene from './Level-29908.scene.ts';

type Level = Play<typeof scene>;

export const win: Level = async player => {
  await player.drag('tissueBox', 'mainNode');
  await player.swipe('curtainBox', 'left');
  await player.tap('airConditionerBox');
  await player.doubleTap('humidifierBox');
  await player.doubleTap('notebookBox');
  await player.hold('phoneNode');
  await player.drag('blinderBox', 'mainNode');
  if (!player.sees('foodBox')) await player.tap('refridgeratorDoorBox');
  await player.drag('foodBox', 'mainNode');
};

/** The cola wakes her up; after the revive it is back in the fridge and the level can still be won. */
export const lose: Level = async player => {
  await player.tap('refridgeratorDoorBox');
  await player.drag('colaBox', 'mainNode');
  await player.revive();
  await player.swipe('pictureBox', 'up');
  await win(player);
};
