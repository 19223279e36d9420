/*
 * Plays a faultless run and a losing one, dragging come1 to come8 in order, each to its place in
 * TO.
 */
import type { Play } from '../../../player/player.ts';
import type scene from './Level-29587.scene.ts';

type Level = Play<typeof scene>;
const TO = ['dadBox', 'babyBox', 'grannyBox', 'grandpaBox', 'dadBox', 'grandpaBox', 'catBox', 'mumBox'] as const;

const serve =
  (from: number): Level =>
  async player => {
    // Index 0 is come1, so from = 1 leaves the first drag to the caller.
    for (const [i, place] of TO.entries()) if (i >= from) await player.drag(`come${i + 1}` as 'come1', place);
  };

export const win: Level = serve(0);

export const lose: Level = async player => {
  await player.drag('come1', 'catBox');
  await serve(1)(player);
};
