import type { Play } from '../../../player/player.ts';
import type { Scene } from '../../common/scene.ts';
import { fillingBowls } from './bowl.play.ts';

const orders = [
  [1, 2],
  [4, 8],
  [3, 3],
  [1, 5],
  [2, 6],
  [7, 5],
  [1, 4, 3, 5],
];
const catching =
  (serve: Play<Scene>): Play<Scene> =>
  async player => {
    await serve(player);
    await player.until(() => player.sees('clickBox_8'), 'nobody steals away');
    await player.tap('clickBox_8');
  };

const serving = fillingBowls(orders);
export const win = catching(serving.win);

/** After a revive the second guest is back. */
export const lose: Play<Scene> = async player => {
  await catching(serving.lose)(player);
  await player.revive();
  await catching(fillingBowls(orders.slice(1)).win)(player);
};
