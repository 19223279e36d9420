import type { Play } from '../../../player/player.ts';
import type { Scene } from '../../common/scene.ts';
import { fillingBowls } from './bowl.play.ts';

const serving = fillingBowls([
  [1, 2],
  [4, 8],
  [3, 3],
  [1, 5],
  [2, 6],
  [7, 5],
  [1, 4, 3, 5],
]);
const catching =
  (serve: Play<Scene>): Play<Scene> =>
  async player => {
    await serve(player);
    await player.until(() => player.sees('clickBox_8'), 'nobody steals away');
    await player.tap('clickBox_8');
  };

export const win = catching(serving.win);
export const lose = catching(serving.lose);
