import type { Play } from '../../../player/player.ts';
import type scene from './Level-29586.scene.ts';
import { say } from './replies.play.ts';

type Level = Play<typeof scene>;

export const win: Level = async player => {
  await say(player, '++-+++=+');
  await player.swipe('chouti', 'down');
  await player.drag('maozi', 'tou');
};
/** Three times agreed, and no lawyer can help any more. */
export const lose: Level = async player => {
  await say(player, '-+=+-+++');
  await player.swipe('chouti', 'down');
  await player.drag('maozi', 'tou');
};
