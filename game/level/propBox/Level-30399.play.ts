import type { Play } from '../../../player/player.ts';
import type scene from './Level-30399.scene.ts';

type Level = Play<typeof scene>;

const find: Level = async player => {
  await player.drag('broom', 'sofa');
  await player.drag('scissors', 'kuilei');
  await player.swipe('carpet', 'right');
  for (let n = 1; n <= 12; n++) await player.tap(`clickBox_${n}` as 'clickBox_1');
};

export const win: Level = async player => {
  await find(player);
  await player.drag('piece_1', 'place_12'); // it doesn't fit there
  for (let n = 1; n <= 12; n++) await player.drag(`piece_${n}` as 'piece_1', `place_${n}` as 'place_1');
  await player.drag('star', 'place_star2');
};

export const lose: Level = async player => {
  await find(player);
  for (let i = 0; i < 8; i++) await player.drag('piece_1', 'place_12');
};
