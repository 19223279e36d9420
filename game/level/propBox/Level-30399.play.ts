import type { Play } from '../../../player/player.ts';
import type scene from './Level-30399.scene.ts';

type Level = Play<typeof scene>;

export const win: Level = async player => {
  await player.drag('broom', 'sofa');
  await player.drag('scissors', 'pillow');
  await player.swipe('carpet', 'right');
  for (let n = 1; n <= 12; n++) await player.tap(`clickBox_${n}` as 'clickBox_1');
  await player.drag('piece_1', 'place_12'); // it doesn't fit there
  for (let n = 1; n <= 12; n++) await player.drag(`piece_${n}` as 'piece_1', `place_${n}` as 'place_1');
};
