import type { Play } from '../../../player/player.ts';
import type scene from './Level-26619.scene.ts';
import { say } from './replies.play.ts';

type Level = Play<typeof scene>;

export const win: Level = async player => {
  await say(player, '++++++++');
  await player.swipe('niang_box', 'up');
  await player.swipe('shou', 'left');
};
/** No reply is right in the end, but two hearts are left. */
export const winByHearts: Level = player => say(player, '++++++++-');
export const lose: Level = player => say(player, '+-+++=+++');
