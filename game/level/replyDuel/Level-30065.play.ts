import type { Play } from '../../../player/player.ts';
import type scene from './Level-30065.scene.ts';
import { say } from './replies.play.ts';

type Level = Play<typeof scene>;

export const win: Level = async player => {
  await say(player, '+-+++=+');
  await player.swipe('bao', 'up');
  await player.drag('yaoshi', 'suo');
};
/** The third bad idea is the last one. */
export const lose: Level = player => say(player, '-++=+-');
