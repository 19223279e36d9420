import type { Play } from '../../../player/player.ts';
import { doing } from './gestures.play.ts';
import type scene from './Level-25470.scene.ts';

type Level = Play<typeof scene>;

/** The front door stays shut as long as there are gloves behind it. */
export const win: Level = async player => {
  await player.tap('click7');
  await doing(player, ['move1', 'areaHead'], ['move2', 'areaHand'], 'click3', ['move3', 'areaBody']);
  await doing(player, ['move4', 'areaShoulder'], ['move5', 'areaLeg'], 'click6', ['move6', 'area8'], 'click7');
};

export const lose: Level = async player => {
  await player.drag('move7', 'areaHead');
  await win(player);
};
