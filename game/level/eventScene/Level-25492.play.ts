import type { Play } from '../../../player/player.ts';
import type scene from './Level-25492.scene.ts';

/** A coin never gets across the line, as long as there is one. */
export const win: Play<typeof scene> = async player => {
  await player.drag('you1', 'before_1');
  await player.drag('zuo1', 'before_1');
  await player.drag('zuo2', 'before_3');
  await player.drag('you2', 'before_4');
  await player.drag('zuo3', 'before_5');
  await player.drag('you3', 'before_6');
  await player.drag('yikuai', 'nan');
  await player.swipe('before_7', 'up');
  await player.drag('yikuai', 'nan');
};
