import type { Play } from '../../../player/player.ts';
import type scene from './Level-25754.scene.ts';
import { say } from './replies.play.ts';

type Level = Play<typeof scene>;

export const win: Level = async player => {
  await say(player, '+-+++-+');
  await player.drag('shou', 'jian');
};

/** No reply is right in the end, and four of eight are not enough. */
export const lose: Level = player => say(player, '+-+-+-++');
