import type { Play } from '../../../player/player.ts';
import type scene from './Level-30540.scene.ts';
import { say } from './replies.play.ts';

type Level = Play<typeof scene>;

export const win: Level = async player => {
  await say(player, '++-++');
  await player.drag('huoji', 'shou');
};
/** Light helps even when she is scared to death. */
export const winWithTheLamp: Level = async player => {
  await say(player, '-=-++');
  await player.hold('diandeng');
};
/** Three times too much is told in the end, and a lighter comes too late. */
export const lose: Level = async player => {
  await say(player, '-+-=+');
  await player.drag('huoji', 'shou');
};
export const loseWithTheLastWord: Level = player => say(player, '-+-+++');
