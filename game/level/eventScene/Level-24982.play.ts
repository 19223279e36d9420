import type { Play } from '../../../player/player.ts';
import type scene from './Level-24982.scene.ts';

type Level = Play<typeof scene>;

export const win: Level = async player => {
  await player.swipe('chuang', 'up');
  await player.drag('shanzi', 'zhSk');
  await player.drag('fachai', 'apple1');
  await player.swipe('before_2', 'up');
  await player.drag('fengmi', 'nv2_1');
  await player.swipe('chuang', 'up');
  await player.drag('shanzi', 'zhSk');
  await player.drag('apple3', 'zhSk');
};

export const lose: Level = async player => {
  await player.drag('apple1', 'zhSk');
  await player.revive();
  await win(player);
};
