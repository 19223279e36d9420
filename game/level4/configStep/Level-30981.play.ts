import { finalDoorPlays } from './doorCheck.play.ts';
import type scene from './Level-30981.scene.ts';

/** From the top of the heap. */
export const { win, lose, loseAtOnce } = finalDoorPlays<typeof scene>(
  ['gold16', 1],
  ['gold15', 2],
  ['gold14', 3],
  ['gold13', 4],
  ['gold12', 5],
  p => p.drag('muban', 'keng'),
  ['gold11', 6],
  p => p.tap('dong'),
  ['gold10', 7],
  ['gold9', 8],
  ['gold8', 9],
  p => p.tap('caomao'),
  ['gold7', 10],
  p => p.tap('tu'),
  ['gold6', 11],
  p => p.drag('chao', 'cha'),
  ['gold5', 12],
  ['gold4', 13],
  ['gold3', 14],
  ['gold2', 15],
  ['gold1', 16],
);
