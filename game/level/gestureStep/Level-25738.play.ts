import type { Play } from '../../../player/player.ts';
import { doing } from './gestures.play.ts';
import type scene from './Level-25738.scene.ts';

/** The badges can't be changed before he has eaten and is untied. */
export const win: Play<typeof scene> = async player => {
  await player.drag('move12', 'nan');
  await doing(player, 'LSlide1', 'LSlide2', 'RSlide3', 'RSlide4', 'LSlide5', 'USlide6', 'USlide7', 'USlide8');
  await doing(player, ['move9', 'area9'], 'click10', ['move11', 'nan']);
  await player.drag('move13', 'nan');
  await doing(player, ['move12', 'nan'], ['move13', 'nan']);
};
