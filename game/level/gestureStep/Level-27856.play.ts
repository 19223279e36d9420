import type { Play } from '../../../player/player.ts';
import type scene from './Level-27856.scene.ts';
import { layingCards } from './wordCards.play.ts';

type Level = Play<typeof scene>;

const opens = async (player: Parameters<Level>[0]) => {
  await player.hold('longClick10', 2.1);
  await player.drag('zhi10', 'nan');
  await player.tap('click11');
};

export const win: Level = async player => {
  await layingCards(player, 9)('area1', 'area2', 'area3', 'area4', 'area5', 'area6', 'area7', 'area8', 'after_8');
  await opens(player);
};

/** She comes in while the floor is still wet. */
export const lose: Level = async player => {
  const change = layingCards(player, 9);
  await change('area1', 'area2', 'area4', 'area5', 'area6', 'area7', 'area8', 'after_8');
  await player.tap('click11');
  await player.revive();
  await change('area3');
  await opens(player);
};
