import type { Play } from '../../../player/player.ts';
import { finalDoorPlays } from './doorCheck.play.ts';
import type scene from './Level-29182.scene.ts';

export const { win, lose, loseAtOnce } = finalDoorPlays<typeof scene>(
  1,
  2,
  3,
  4,
  5,
  6,
  p => p.drag('jian', 'area_7'),
  8,
  9,
  10,
  11,
  12,
  13,
);

/** With the sword in his hand he cuts the noodles. */
export const loseTrap: Play<typeof scene> = async player => {
  await player.drag('gold1', 'area_14');
  await player.drag('gold2', 'area_13');
};

/** And those on the line, too. */
export const loseLine: Play<typeof scene> = async player => {
  await player.drag('gold1', 'area_15');
  await player.drag('jian', 'area_7');
  await player.drag('gold2', 'area_13');
};
