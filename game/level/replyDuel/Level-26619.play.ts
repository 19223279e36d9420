import type { Play } from '../../../player/player.ts';
import type scene from './Level-26619.scene.ts';
import { say } from './replies.play.ts';

type Level = Play<typeof scene>;

export const win: Level = async player => {
  await say(player, '++++++++');
  await player.swipe('niang_box', 'up');
  await player.swipe('shou', 'left');
};
/** She loses her temper by herself. */
export const winWithAHeartLeft: Level = player => say(player, '+-+++++++');
export const lose: Level = player => say(player, '+-+++=+++');
