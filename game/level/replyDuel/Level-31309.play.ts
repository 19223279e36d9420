import type { Play } from '../../../player/player.ts';
import type scene from './Level-31309.scene.ts';
import { say } from './replies.play.ts';

type Level = Play<typeof scene>;

export const win: Level = async player => {
  await say(player, '++++++');
  await player.hold('lanzi');
  await player.drag('qiu', 'boli');
};
/** She comes back to the step at which he got in, with all her hearts. */
export const lose: Level = async player => {
  await say(player, '+-++-++');
  await player.revive();
  await player.hold('lanzi');
  await player.drag('qiu', 'boli');
};
