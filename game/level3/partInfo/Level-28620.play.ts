import type { Play } from '../../../player/player.ts';
import type scene from './Level-28620.scene.ts';

type Level = Play<typeof scene>;

export const win: Level = async player => {
  await player.drag('cupBox', 'mainNode');
  await player.drag('cupBox', 'fireNode');
  await player.drag('watermelonBox', 'mainNode');
  await player.hold('computerBox');
  await player.drag('screenBox', 'mainNode');
  await player.doubleTap('airConditionerBox');
  if (!player.sees('iceBox')) await player.swipe('refrigeratorBox', 'right');
  await player.drag('iceBox', 'mainNode');
  await player.drag('potCoverBox', 'fireNode');
  await player.swipe('drawerBox', 'down');
  await player.drag('cosmeticsBox', 'mainNode');
  await player.drag('extinguisherBox', 'fireNode');
  await player.drag('herbalTeaBox', 'mainNode');
};

/** The ice cream makes her scream. */
export const lose: Level = async player => {
  await player.swipe('refrigeratorBox', 'right');
  await player.drag('iceCreamBox', 'mainNode');
  await player.revive();
  await win(player);
};
