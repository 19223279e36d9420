import type { Play } from '../../../player/player.ts';
import type scene from './Level-29571.scene.ts';
import { layAll } from './pieces.play.ts';

export const win: Play<typeof scene> = async player => {
  await player.swipe('leftDrawer', 'down');
  await player.swipe('rightDrawer', 'down');
  await player.swipe('curtain', 'up');
  await layAll(player);
};
