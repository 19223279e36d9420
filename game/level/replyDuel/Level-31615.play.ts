import type { Play } from '../../../player/player.ts';
import type scene from './Level-31615.scene.ts';
import { say } from './replies.play.ts';

type Level = Play<typeof scene>;

const change: Level = async player => {
  await player.swipe('beizi', 'up');
  await player.drag('xizhuang', 'shen');
};
export const win: Level = async player => {
  await say(player, '+-++=++');
  await change(player);
};
/** Her pillow gives her away. */
export const lose: Level = async player => {
  await say(player, '-=++-++');
  await change(player);
  await player.revive();
  await say(player, '+++');
  await change(player);
};
/** Or what she says in her sleep. */
export const loseInHerSleep: Level = async player => {
  await say(player, '-=++++==');
  await player.revive();
  await say(player, '+');
  await change(player);
};
