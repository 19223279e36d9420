/*
 * Plays the quarrel both ways: eight answers and a drag to win it, three slips to lose.
 */
import type { Play } from '../../../player/player.ts';
import type scene from './Level-28619.scene.ts';
import { say } from './replies.play.ts';

type Level = Play<typeof scene>;

export const win: Level = async player => {
  await say(player, '++-+++=+');
  await player.drag('shandian', 'yunduo');
};
export const lose: Level = player => say(player, '+-+=+-');
