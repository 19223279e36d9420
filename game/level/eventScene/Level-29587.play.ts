import type { Play } from '../../../player/player.ts';
import type scene from './Level-29587.scene.ts';

type Level = Play<typeof scene>;
const TO = ['dadBox', 'babyBox', 'grannyBox', 'grandpaBox', 'dadBox', 'mumBox', 'catBox', 'mumBox'] as const;

export const win: Level = async player => {
  for (const [i, place] of TO.entries()) await player.drag(`come${i + 1}` as 'come1', place);
};

export const lose: Level = async player => {
  for (const place of ['babyBox', 'grannyBox', 'catBox'] as const) await player.drag('come1', place);
  await player.revive();
  await win(player);
};
