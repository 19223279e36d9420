import type { Play } from '../../../player/player.ts';
import { doing } from './gestures.play.ts';
import type scene from './Level-25734.scene.ts';

type Level = Play<typeof scene>;

export const win: Level = async player => {
  await player.drag('move4', 'nan');
  await doing(player, 'RSlide6', ['move1', 'nv'], ['move2', 'nv'], ['move3', 'nv'], ['move4', 'nv'], ['move5', 'nv']);
  await doing(player, ['move6', 'nv'], ['move7', 'nv'], ['move8', 'nv'], 'LSlide9', ['move9', 'nv'], ['move10', 'nv']);
};

/** Nobody sees more of her that day than the trousers lost. */
export const lose: Level = player => player.drag('move13', 'nv');
