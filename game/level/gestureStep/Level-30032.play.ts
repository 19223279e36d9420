import type { Play } from '../../../player/player.ts';
import { doing } from './gestures.play.ts';
import type scene from './Level-30032.scene.ts';

export const win: Play<typeof scene> = async player => {
  await player.drag('move1', 'xiaoyi'); // nobody listens yet
  await doing(player, ['moveRole1', 'chuang'], ['moveRole2', 'gou'], ['move1', 'nv'], 'DSlide2', ['move2', 'gou2']);
  await doing(player, 'click3', ['moveRole3', 'yizi'], ['moveRole4', 'muma'], ['move5', 'pile']);
  await doing(player, 'RSlide6', ['move6', 'pile'], ['move7', 'pile'], ['move77', 'pile'], ['move8', 'pile']);
  await doing(player, 'USlide9', ['moveRole5', 'mao'], ['move10', 'pile']);
};
