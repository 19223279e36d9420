import type { Play } from '../../../player/player.ts';
import type scene from './Level-27525.scene.ts';

type Level = Play<typeof scene>;

const breathe: Level = async player => {
  await player.drag('coconutBox', 'mainNode');
  await player.drag('balloonBox', 'mainNode');
  await player.drag('bottleBox', 'mainNode');
  await player.drag('headBox', 'mainNode');
  await player.drag('starBox', 'mainNode');
  await player.swipe('bagBox', 'down');
  await player.drag('sanitaryPayBox', 'mainNode');
  await player.hold('spireNode');
  await player.drag('elixirBox', 'mainNode');
};

export const win: Level = async player => {
  await player.drag('plasticBagBox', 'mainNode');
  await breathe(player);
};

/** A scorpion makes her scream, and she is found. */
export const lose: Level = async player => {
  await player.drag('plasticBagBox', 'mainNode');
  await player.drag('scorpionBox', 'mainNode');
};
