import type { Play } from '../../../player/player.ts';
import type scene from './Level-30664.scene.ts';
import { say } from './replies.play.ts';

type Level = Play<typeof scene>;

/** Up he goes, and down again. */
const send: Level = async player => {
  await player.drag('ba', 'tiankong');
  await player.drag('ma', 'shuichi');
};
export const win: Level = async player => {
  await say(player, '+-+=++');
  await send(player);
};
export const winAfterAll: Level = async player => {
  await say(player, '-=+-++');
  await send(player);
};
/** Too heavy to rise. It all begins again without hearts, and only the sky can save him. */
export const lose: Level = async player => {
  await say(player, '+-=+-++');
  await player.revive();
  await say(player, '+++++++');
  await player.revive();
  await say(player, '++++++');
  await send(player);
};
