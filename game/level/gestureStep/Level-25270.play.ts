import type { Play } from '../../../player/player.ts';
import { doing } from './gestures.play.ts';
import type scene from './Level-25270.scene.ts';

export const win: Play<typeof scene> = async player => {
  await player.drag('move1', 'xiaoyi');
  await doing(player, ['moveGirl', 'area1'], ['move1', 'xiaoyi'], ['moveGirl', 'area2'], 'DSlide2', [
    'move2',
    'area22',
  ]);
  await doing(player, 'click3', ['moveGirl', 'area3'], ['moveGirl', 'area4'], ['move5', 'moveGirl'], 'RSlide6');
  await doing(player, ['move6', 'moveGirl'], ['move7', 'moveGirl'], ['move77', 'moveGirl'], ['move8', 'moveGirl']);
  await player.swipe('RSlide9', 'up');
  await doing(player, ['moveGirl', 'area9'], ['move10', 'moveGirl']);
};
