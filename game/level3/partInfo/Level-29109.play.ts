/*
 * Plays the seven returns in the order of the neighbours, and once after losing.
 */
import type { Play } from '../../../player/player.ts';
import type scene from './Level-29109.scene.ts';

export const win: Play<typeof scene> = async player => {
  // She has an answer of her own, and the shards remain for `n4`.
  await player.drag('boli', 'dama');
  await player.drag('xian', 'n1');
  await player.drag('gen', 'n2');
  await player.drag('waimai', 'n3');
  await player.drag('boli', 'n4');
  await player.drag('ke', 'n5');
  await player.drag('tong', 'n6');
  await player.drag('sheng', 'n7');
};

/** Whoever is accused five times of what his neighbours did … */
export const lose: Play<typeof scene> = async player => {
  // Five is the scene's `loses.at`; the shards belong to `n4`.
  for (let i = 0; i < 5; i++) await player.drag('boli', 'n5');
  await player.revive();
  await win(player);
};
