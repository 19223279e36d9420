import type { Play } from '../../../player/player.ts';
import type scene from './Level-31270.scene.ts';
import { say } from './replies.play.ts';

type Level = Play<typeof scene>;

export const win: Level = async player => {
  await say(player, '++++++');
  await player.drag('luoluo', 'dayi');
};
/** He notes what was wrong, and reads it out at the end. */
export const lose: Level = async player => {
  await say(player, '++-+=+');
  await player.drag('luoluo', 'dayi');
  await player.revive();
  await say(player, '++++');
  await player.drag('luoluo', 'dayi');
};
/** Small ones may not pass, whatever they say. */
export const loseAsChildren: Level = async player => {
  await say(player, '+++++++');
  await player.revive();
  await player.drag('luoluo', 'dayi');
};
