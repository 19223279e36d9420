import type { Play } from '../../../player/player.ts';
import { doing } from './gestures.play.ts';
import type scene from './Level-25150.scene.ts';

type Level = Play<typeof scene>;

export const win: Level = async player => {
  await player.drag('move2', 'sheng');
  await doing(player, 'RSlide1', ['move2', 'sheng'], ['move3', 'kuzi'], ['move4', 'kuzi'], ['move5', 'kuzi']);
  await doing(player, 'doubleClick6', 'longClick7', ['move8', 'near']);
};

/** Thrown, it gets there as well. */
export const lose: Level = player => player.drag('move4', 'nv');
