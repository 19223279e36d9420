/*
 * Plays the level through in fifteen moves, and once more into its trap. Things taken from the
 * room are dragged by name to the area of their step, and bare numbers stand for the other steps.
 */
import type { Play } from '../../../player/player.ts';
import { finalDoorPlays } from './doorCheck.play.ts';
import type scene from './Level-29965.scene.ts';

/**
 * The order follows what uncovers what: 7 gives the candle for 8, and 11 the tablecloth for 13.
 */
export const { win, lose, loseAtOnce } = finalDoorPlays<typeof scene>(
  1,
  2,
  3,
  4,
  5,
  6,
  7,
  p => p.drag('lazhu', 'area_8'),
  9,
  p => p.drag('jingshu', 'area_10'),
  p => p.drag('bangbangtang', 'area_11'),
  p => p.drag('tixudao', 'area_12'),
  p => p.drag('jiasha', 'area_13'),
  p => p.drag('heshang', 'area_14'),
  15,
);

/** A bump is no tonsure. */
export const loseTrap: Play<typeof scene> = async player => {
  await player.drag('dangong', 'area_20');
  // He can be dragged only after the shot, which puts `xinlang2` in the groom's place.
  await player.drag('xinlang2', 'area_21');
  // On to the door with none of steps 1 to 14 done.
  await player.drag('gold1', 'area_15');
};
