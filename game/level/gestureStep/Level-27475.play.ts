import type { Play } from '../../../player/player.ts';
import { doing } from './gestures.play.ts';
import type scene from './Level-27475.scene.ts';

export const win: Play<typeof scene> = async player => {
  await player.tap('click10'); // there is only a pan yet
  await doing(player, ['move11', 'pan'], ['move12', 'pan'], ['move13', 'pan']);
  await doing(player, ['move14', 'lawn'], ['move15', 'mogu'], ['move16', 'press'], ['move17', 'pan'], 'DSlide5');
  await doing(player, ['move18', 'lawn'], ['move19', 'lawn'], 'USlide7', ['move7', 'penquan']);
  await doing(player, ['move91', 'pan'], ['move92', 'pan'], ['move93', 'pan'], ['move94', 'pan'], ['move95', 'pan']);
  await player.tap('click10');
};
