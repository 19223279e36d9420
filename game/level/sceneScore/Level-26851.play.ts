import type { Play } from '../../../player/player.ts';
import type scene from './Level-26851.scene.ts';

type Level = Play<typeof scene>;

export const win: Level = async player => {
  await player.drag('redPocket', 'nan'); // he has earned it, but no
  await player.swipe('curtain1', 'left');
  await player.hold('clock1');
  await player.drag('curtain2', 'xionghiazi');
  await player.doubleTap('gz_right_box');
  await player.drag('chips', 'xionghiazi');
  await player.swipe('gz_left_box', 'left');
  await player.drag('gundam_move', 'xionghiazi');
  await player.swipe('chouti_box', 'down');
  await player.drag('gameDisc', 'xionghiazi');
  await player.drag('redPocket', 'xionghiazi');
  await player.hold('man_box', 2.2);
  await player.drag('control', 'xionghiazi');
};
