/*
 * Lists one winning order: the basin for 6 appears only with 9, the whip for 14 only with 13, and
 * the door, 15, comes last.
 */
import { finalDoorPlays } from './doorCheck.play.ts';
import type scene from './Level-28824.scene.ts';

export const { win, lose, loseAtOnce } = finalDoorPlays<typeof scene>(
  1,
  2,
  3,
  4,
  5,
  7,
  8,
  9,
  p => p.drag('xijiaopen', 'area_6'),
  10,
  11,
  12,
  13,
  p => p.drag('bianzi', 'area_14'),
  15,
);
