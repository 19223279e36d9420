import type { Play } from '../../../player/player.ts';
import type scene from './Level-31141.scene.ts';
import { say } from './replies.play.ts';

type Level = Play<typeof scene>;

export const win: Level = async player => {
  await say(player, '+++++');
  await player.tap('juzi');
  await player.doubleTap('after_7');
};
export const lose: Level = player => say(player, '+++=');
/** As long as he has an orange, he stays. */
export const loseAtTheOrange: Level = player => say(player, '++++++');
