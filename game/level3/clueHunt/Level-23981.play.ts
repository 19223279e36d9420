import type { Play } from '../../../player/player.ts';
import type scene from './Level-23981.scene.ts';

export const win: Play<typeof scene> = async player => {
  for (const thing of ['face_click', 'pocket_click', 'click_dao'] as const) await player.tap(thing);
  for (const clue of ['stain', 'tissue', 'onion', 'video', 'speech', 'shoes', 'cake', 'knife', 'tears'] as const) {
    await player.tap(clue);
  }
  await player.tap('photo');
  await player.tap('photoWindow');
};
