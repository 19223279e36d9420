import type { Play } from '../../../player/player.ts';
import type scene from './Level-30794.scene.ts';
import { say } from './replies.play.ts';

type Level = Play<typeof scene>;

/** A child's own word counts more than all that was said before. */
export const win: Level = async player => {
  await say(player, '+-=-++');
  await player.doubleTap('wa1');
};
export const winWithTheAward: Level = async player => {
  await say(player, '++++++');
  await player.hold('shubao');
  await player.drag('jiangzhuang', 'you');
};
export const lose: Level = async player => {
  await say(player, '+-+=+++');
  await player.revive();
  await player.doubleTap('wa1');
};
