/*
 * Plays the level three times, won outright once and lost first twice, and draws the door at the
 * end of each.
 */
import type { Play } from '../../../player/player.ts';
import type scene from './Level-31552.scene.ts';
import { say } from './replies.play.ts';

type Level = Play<typeof scene>;

export const win: Level = async player => {
  await say(player, '++++++');
  await player.swipe('bao', 'up');
  await player.drag('kouhong', 'qiang');
};
/** One of the two did not understand. */
export const lose: Level = async player => {
  await say(player, '+++-+=');
  await player.swipe('bao', 'up');
  await player.drag('kouhong', 'qiang');
  // The mistakes were at steps 4 and 6. It goes on from step 4, so three answers lead to the wall
  // again.
  await player.revive();
  await say(player, '+++');
  await player.swipe('bao', 'up');
  await player.drag('kouhong', 'qiang');
};
/** The wall stays, whatever they say. */
export const loseAtTheWall: Level = async player => {
  await say(player, '+++++++');
  await player.revive();
  await player.swipe('bao', 'up');
  await player.drag('kouhong', 'qiang');
};
