import type { Play } from '../../../player/player.ts';
import type scene from './Level-28659.scene.ts';
import { deal } from './tray.play.ts';

type Level = Play<typeof scene>;

export const win: Level = async player => {
  await player.drag('doumaobang', 'niao'); // he doesn't know it yet
  await deal(player, 1, [1, 2, 3, 4, 5, 6, 7, 8, 9]);
  await player.drag('doumaobang', 'niao');
  await player.drag('zhaopian', 'xiangkuang');
};
/** He comes in, and there is the cat's box. */
export const lose: Level = player => player.tap('men');
export const loseByOne: Level = async player => {
  await deal(player, 1, [1, 2, 3, 4, 5, 6, 7, 8, 9]);
  await player.drag('doumaobang', 'niao');
  await player.tap('men');
};
