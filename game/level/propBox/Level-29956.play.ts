/*
 * Scripts a win and a loss around the same nine bowls. The girl is carried over first in both, and
 * the loss leaves out the wardrobe and the dress.
 */
import type { Play } from '../../../player/player.ts';
import type scene from './Level-29956.scene.ts';

type Level = Play<typeof scene>;

const nine: Level = async player => {
  for (const thing of ['wazi', 'hua', 'pingban', 'yaling', 'shui', 'qianzi', 'yanzhao'] as const)
    await player.drag(thing, 'mainRole');
  await player.doubleTap('old_4');
  // The fan lies behind this drawer.
  await player.doubleTap('chouti');
  await player.drag('shanzi', 'nvSk');
};

export const win: Level = async player => {
  await player.doubleTap('yigui');
  await player.drag('yifu', 'nvSk');
  await player.drag('nvSk', 'mainRole');
  await nine(player);
};
export const lose: Level = async player => {
  await player.drag('nvSk', 'mainRole');
  await nine(player);
};
