import type { Play } from '../../../player/player.ts';
import type scene from './Level-30144.scene.ts';
import { say } from './replies.play.ts';

type Level = Play<typeof scene>;

export const win: Level = async player => {
  await say(player, '+-++=+');
  await player.drag('hongbao', 'shenshang');
};
/** He has said yes three times, if only in his sleep. */
export const lose: Level = async player => {
  await say(player, '-+=+-+');
  await player.drag('hongbao', 'shenshang');
};
