import type { Play } from '../../../player/player.ts';
import type scene from './Level-30923.scene.ts';
import { say } from './replies.play.ts';

type Level = Play<typeof scene>;

const wakeUp: Level = async player => {
  await player.doubleTap('qianbao');
  await player.drag('zhangdan', 'shenshang');
};
export const win: Level = async player => {
  await say(player, '+-+=++');
  await wakeUp(player);
};
/** The soul is gone with the third wrong word, and comes back without a heart: the next one takes it away again. */
export const lose: Level = async player => {
  await say(player, '-+=+-');
  await player.revive();
  await say(player, '-');
  await player.revive();
  await say(player, '++');
  await wakeUp(player);
};
