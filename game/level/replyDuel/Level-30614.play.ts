/*
 * Plays a win and a loss: marks answer the visitors, a swipe can settle the sixth, and the last
 * needs the lid tapped before the mouse is dragged.
 */
import type { Play } from '../../../player/player.ts';
import type scene from './Level-30614.scene.ts';
import { say } from './replies.play.ts';

type Level = Play<typeof scene>;

export const win: Level = async player => {
  await say(player, '++=-+');
  await player.swipe('gebo', 'up');
  await player.tap('jinggai');
  await player.drag('shu', 'nvgui');
};
/** Three of them are with the boss. */
export const lose: Level = async player => {
  await say(player, '-=+-++');
  await player.tap('jinggai');
  await player.drag('shu', 'nvgui');
};
