import type { Play } from '../../../player/player.ts';
import type scene from './Level-31862.scene.ts';
import { say } from './replies.play.ts';

type Level = Play<typeof scene>;

export const win: Level = async player => {
  await say(player, '++++++');
  await player.swipe('kouzhao', 'down');
};
/** The same one asks again. */
export const lose: Level = async player => {
  await say(player, '+++=');
  await player.revive();
  await say(player, '+++');
  await player.swipe('kouzhao', 'down');
};
/** Nothing that he says behind his mask is true. */
export const loseAtTheMask: Level = async player => {
  await say(player, '+++++++');
  await player.revive();
  await player.swipe('kouzhao', 'down');
};
