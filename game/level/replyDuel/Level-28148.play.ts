import type { Play } from '../../../player/player.ts';
import type scene from './Level-28148.scene.ts';
import { say } from './replies.play.ts';

type Level = Play<typeof scene>;

export const win: Level = async player => {
  await say(player, '++++');
  await player.doubleTap('jiage');
  await say(player, '-'); // at that price any word is right
  await player.tap('after_6');
};
export const lose: Level = player => say(player, '++-');
/** For one yuan nobody hurries. */
export const loseAtTheOldPrice: Level = player => say(player, '+++++');
