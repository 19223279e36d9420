import type { Play } from '../../../player/player.ts';
import { doing } from './gestures.play.ts';
import type scene from './Level-25541.scene.ts';

type Level = Play<typeof scene>;

const PLACES = [3, 1, 2, 7, 9, 4, 6, 8, 5, 10, 11, 12, 13] as const;

/** The teacher is the last place, and says so. The first baby doesn't want the cradle. */
export const win: Level = async player => {
  await player.drag('moveBaby', 'nan');
  await player.drag('moveBaby', 'area13');
  for (const place of PLACES) await player.drag('moveBaby', `area${place}`);
  await doing(player, ['moveBaby', 'nan']);
};

/** A drum is no bed, and the baby comes back. */
export const drum: Level = async player => {
  await player.drag('moveBaby', 'gu');
  await win(player);
};
