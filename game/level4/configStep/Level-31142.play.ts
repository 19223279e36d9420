import { finalDoorPlays } from './doorCheck.play.ts';
import type scene from './Level-31142.scene.ts';

/** From the top of the heap. */
export const { win, lose, loseAtOnce } = finalDoorPlays<typeof scene>(
  ['gold19', 1],
  ['gold18', 2],
  ['gold17', 3],
  p => p.drag('wang', 'area_20'),
  ['gold16', 4],
  ['gold15', 5],
  ['gold14', 6],
  ['gold13', 7],
  ['gold12', 8],
  ['gold11', 10],
  ['gold10', 11],
  ['gold9', 12],
  ['gold8', 13],
  ['gold7', 14],
  ['gold6', 15],
  ['gold5', 16],
  ['gold4', 17],
  ['gold3', 18],
  ['gold2', 19],
  ['gold1', 9],
);
