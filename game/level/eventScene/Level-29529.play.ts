/*
 * Two scripted runs through the twelve things, both built on `serve`, which hands out `TO` from a
 * given index. `TO` must keep the order of the scene's turns. `lose` misplaces the first thing and
 * still serves the other eleven, because the loss comes at the end.
 */
import type { Play } from '../../../player/player.ts';
import type scene from './Level-29529.scene.ts';

type Level = Play<typeof scene>;
const TO = [
  'girlBox',
  'dadBox',
  'mumBox',
  'toiletBox',
  'dogBox',
  'toiletBox',
  'girlBox',
  'mumBox',
  'toiletBox',
  'dadBox',
  'toiletBox',
  'dogBox',
] as const;

const serve =
  (from: number): Level =>
  async player => {
    for (const [i, place] of TO.entries()) {
      if (i < from) continue;
      // Index 3 is `come4`, the first thing for the toilet, whose box is hidden until the door has
      // been opened.
      if (i === 3) await player.doubleTap('doorBox');
      await player.drag(`come${i + 1}` as 'come1', place);
    }
  };

export const win: Level = serve(0);

/** The dog gets the girl's toothbrush. */
export const lose: Level = async player => {
  await player.drag('come1', 'dogBox');
  await serve(1)(player);
};
