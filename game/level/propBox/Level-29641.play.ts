import type { Play } from '../../../player/player.ts';
import type scene from './Level-29641.scene.ts';

type Level = Play<typeof scene>;

export const win: Level = async player => {
  for (const id of [1, 2, 3] as const) await player.drag(`propBox_${id}`, 'area_fan');
  await player.doubleTap('menDoubleBox');
  await player.drag('propBox_9', 'area_fan');
  await player.drag('yuBox', 'area_suancai');
  await player.drag('propBox_10', 'area_fan');
  await player.drag('lanqiuBox', 'area_ji');
  await player.drag('denglongBox', 'area_jidan');
  await player.drag('propBox_11', 'area_fan');
  await player.doubleTap('guiziDoubleBox');
  for (const id of [8, 7, 6, 5, 4] as const) await player.drag(`propBox_${id}`, 'area_fan');
};
