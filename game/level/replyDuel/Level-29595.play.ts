/*
 * Plays both endings: seven replies, then the drag that stands in for an eighth. Two replies other
 * than + still win, and three lose.
 */
import type { Play } from '../../../player/player.ts';
import type scene from './Level-29595.scene.ts';
import { say } from './replies.play.ts';

type Level = Play<typeof scene>;

export const win: Level = async player => {
  await say(player, '++-+=++');
  await player.drag('r8', 'zaopen');
};
/** He has been let in too often. */
export const lose: Level = async player => {
  await say(player, '-+=+-++');
  await player.drag('r8', 'zaopen');
};
