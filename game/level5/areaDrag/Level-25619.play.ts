import type { Play } from '../../../player/player.ts';
import { deal } from '../../level3/partInfo/tray.play.ts';
import type scene from './Level-25619.scene.ts';

type Level = Play<typeof scene>;

export const win: Level = async player => {
  await deal(player, 1, [1, 2, 3, 4, 6, 7, 9]);
  await player.drag('nainaoDrag', 'area_10');
  await deal(player, 8, [5]);
  await player.drag('ratDrag', 'zuoTarget');
  await player.drag('doctorDrag', 'zuoTarget'); // nobody waits for him there any more
  await deal(player, 9, [8]);
};

/** The lift is repaired while Death still waits before it, the rats get money, and the doctor goes out alone. */
export const lose: Level = async player => {
  await player.drag('gold1', 'area_8');
};
export const loseToRats: Level = async player => {
  await player.drag('gold1', 'area_10');
};
export const loseDoctor: Level = async player => {
  await deal(player, 1, [1]);
  await player.drag('doctorDrag', 'zuoTarget');
};
