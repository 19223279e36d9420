import type { Play } from '../../../player/player.ts';
import type scene from './Level-29982.scene.ts';

type Level = Play<typeof scene>;

const wraps = async (player: Parameters<Level>[0]) => {
  await player.drag('post', 'area2');
  await player.drag('quilt', 'area3');
  await player.drag('lid', 'area4');
  await player.drag('carton', 'area5');
  await player.drag('buoy', 'area6');
  await player.drag('carpet', 'area7');
  await player.drag('gloves', 'area8'); // there is nobody to wear them
  await player.drag('bear', 'area8');
  await player.drag('gloves', 'area8');
  await player.doubleTap('doubleClick10');
};

export const win: Level = async player => {
  await player.drag('pillow', 'area1');
  await wraps(player);
  await player.drag('move10', 'nan');
  await player.tap('click11');
};

/** She is on her way in, and he is still a man. */
export const winLate: Level = async player => {
  await player.drag('pillow', 'area1');
  await wraps(player);
  await player.tap('click11');
  await player.drag('move10', 'nan');
};

/** The vase is still awake. */
export const lose: Level = async player => {
  await wraps(player);
  await player.tap('click11');
};
