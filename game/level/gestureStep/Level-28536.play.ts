import type { Play } from '../../../player/player.ts';
import { doing } from './gestures.play.ts';
import type scene from './Level-28536.scene.ts';

export const win: Play<typeof scene> = player =>
  doing(player, 'DSlide1', 'USlide2', ['move2', 'nv'], ['move3', 'nv'], 'DSlide4', 'RSlide4', 'longClick5', [
    'move6',
    'zhantai',
  ]);
