/*
 * Two runs give six replies, then hold the heart and hand over the card to win; the third gives a
 * seventh reply instead, its third mistake, and loses.
 */
import type { Play } from '../../../player/player.ts';
import type scene from './Level-30732.scene.ts';
import { say } from './replies.play.ts';

type Level = Play<typeof scene>;

const card: Level = async player => {
  await player.hold('xin', 1.3);
  await player.drag('kapian', 'mama');
};
export const win: Level = async player => {
  await say(player, '+-+=++');
  await card(player);
};
/** Words from the heart make up for all of it. */
export const winAfterAll: Level = async player => {
  await say(player, '-=+-++');
  await card(player);
};
export const lose: Level = player => say(player, '-=++++-');
