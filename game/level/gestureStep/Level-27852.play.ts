import type { Play } from '../../../player/player.ts';
import { doing } from './gestures.play.ts';
import type scene from './Level-27852.scene.ts';

export const win: Play<typeof scene> = async player => {
  await player.drag('moveNv', 'cesuo'); // she has no time for that yet
  await doing(player, ['move11', 'bin'], ['move12', 'bin'], ['move13', 'bin'], ['move2', 'chizi'], ['move3', 'moveNv']);
  await doing(player, 'USlide4', ['move4', 'moveNv'], 'USlide66', ['move7', 'moveNv']);
  await doing(player, ['move5', 'stain5'], ['move7', 'moveNv'], ['move5', 'chuang'], ['move7', 'moveNv']);
  await doing(player, ['moveNan', 'chuang'], ['move91', 'bin'], ['move92', 'bin'], ['move93', 'bin']);
  await player.drag('moveNv', 'cesuo');
};
