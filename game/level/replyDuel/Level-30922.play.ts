import type { Play } from '../../../player/player.ts';
import type scene from './Level-30922.scene.ts';
import { say } from './replies.play.ts';

type Level = Play<typeof scene>;

export const win: Level = async player => {
  await say(player, '++++++');
  await player.drag('fu', 'r7');
};
/** The first one who got in is the one to go back to. */
export const lose: Level = async player => {
  await say(player, '++-+=+');
  await player.drag('fu', 'r7');
  await player.revive();
  await say(player, '++++');
  await player.drag('fu', 'r7');
};
/** Ghosts are not for talking to. */
export const loseToTheGhost: Level = player => say(player, '+++++++');
