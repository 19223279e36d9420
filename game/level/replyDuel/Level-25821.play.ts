import type { Play } from '../../../player/player.ts';
import type scene from './Level-25821.scene.ts';
import { say } from './replies.play.ts';

type Level = Play<typeof scene>;

export const win: Level = async player => {
  await say(player, '+++++++');
  await player.tap('after_8');
  await say(player, '-'); // whatever she says now, he looks down
};
/** Nobody has seen the shoelace, but he is still in a good mood. */
export const winWithAHeartLeft: Level = player => say(player, '+++++++++');
/** Somebody sees it only when all is asked. */
export const winLate: Level = async player => {
  await say(player, '--++++++');
  await player.tap('after_8');
  await say(player, '-');
};
export const lose: Level = player => say(player, '-+++-++++');
