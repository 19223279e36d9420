import type { Play } from '../../../player/player.ts';
import type scene from './Level-25131.scene.ts';

type Level = Play<typeof scene>;

export const win: Level = async player => {
  await player.drag('sign4', 'vase');
  await player.drag('sign1', 'soldiers');
  await player.drag('sign2', 'frame');
  await player.drag('sign3', 'dino');
  await player.drag('sign4', 'pot');
  await player.drag('sign5', 'rider');
  await player.drag('sign6', 'lions');
  await player.drag('sign7', 'vase');
  await player.drag('sign8', 'guard');
};

export const lose: Level = async player => {
  await player.swipe('dino', 'left');
  await player.revive();
  await win(player);
};
