import type { Play } from '../../../player/player.ts';
import type scene from './Level-29553.scene.ts';

type Level = Play<typeof scene>;

export const win: Level = async player => {
  await player.drag('birdBox', 'dogNode');
  await player.swipe('clothBox', 'down');
  await player.drag('dogBox', 'dogNode');
  await player.swipe('backpackBox', 'up');
  await player.drag('chocolateBox', 'mainNode');
  await player.swipe('pocketBox', 'up');
  await player.drag('phoneBox', 'dogNode');
  await player.drag('phoneBox', [0, 200]);
  await player.drag('birdBox', 'mainNode');
  await player.doubleTap('doorBox');
  await player.drag('electricalMachineryBox', 'electricalMachineryNode');
  await player.drag('foodBox', 'mainNode');
  await player.drag('hatBox', 'mainNode');
  await player.swipe('cloudBox', 'right');
};

/** There is a limit to what a tyre can take. */
export const lose: Level = async player => {
  await player.drag('pumpBox', 'electricalMachineryNode');
  await player.revive();
  await win(player);
};
