import type { Play } from '../../../player/player.ts';
import type scene from './Level-28828.scene.ts';
import { say } from './replies.play.ts';

type Level = Play<typeof scene>;

export const win: Level = async player => {
  await say(player, '+++++++');
  await player.swipe('san', 'up');
};
/** Two who share an umbrella have nothing to quarrel about. */
export const winAtOnce: Level = player => player.swipe('san', 'up');
export const lose: Level = player => say(player, '++=');
/** Words don't keep anybody dry. */
export const loseInTheRain: Level = player => say(player, '++++++++');
