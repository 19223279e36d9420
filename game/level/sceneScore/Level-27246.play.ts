import type { Play } from '../../../player/player.ts';
import type scene from './Level-27246.scene.ts';

type Level = Play<typeof scene>;

export const win: Level = async player => {
  await player.drag('knife', 'nv'); // not before thirty thousand people
  await player.doubleTap('ipad');
  await player.swipe('chatou', 'down');
  await player.doubleTap('window');
  await player.drag('window_shuiqiang', 'fire_box');
  await player.swipe('bigui1', 'right');
  await player.drag('huaban2', 'shisan');
  await player.drag('knife', 'shisan');
  await player.drag('gangling', 'floor_box');
  await player.drag('banana', 'bin');
  await player.swipe('yizi', 'left');
  await player.swipe('shirt', 'up');
};
