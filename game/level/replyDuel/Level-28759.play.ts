import type { Play } from '../../../player/player.ts';
import type scene from './Level-28759.scene.ts';
import { say } from './replies.play.ts';

type Level = Play<typeof scene>;

export const win: Level = async player => {
  await say(player, '++-+=++');
  await player.drag('r8', 'menkou');
};
/** The house is full before the last one comes. */
export const lose: Level = async player => {
  await say(player, '-+=+-++');
  await player.drag('r8', 'menkou');
};
