import type { Play } from '../../../player/player.ts';
import type scene from './Level-27153.scene.ts';

type Level = Play<typeof scene>;

export const win: Level = async player => {
  await player.swipe('car', 'right'); // the old man is in the way
  await player.drag('leader', 'baoan');
  await player.drag('security', 'laoren');
  await player.swipe('car', 'right');
  await player.swipe('jupai', 'down');
  await player.drag('security', 'chaojia1');
  await player.swipe('tanghulu_move', 'right'); // nothing sold yet
  await player.drag('bingtang', 'gongren');
  await player.swipe('tanghulu_move', 'right');
  await player.hold('yinxiang_box');
};
