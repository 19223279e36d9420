import type { Play } from '../../../player/player.ts';
import type scene from './Level-27525.scene.ts';

type Level = Play<typeof scene>;

export const win: Level = async player => {
  await player.drag('plasticBagBox', 'mainNode');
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

/** Not even seven breaths help against a scorpion. */
export const lose: Level = async player => {
  await player.drag('plasticBagBox', 'mainNode');
  for (let i = 0; i < 2; i++) await player.drag('scorpionBox', 'mainNode'); // once she sends it away
};
