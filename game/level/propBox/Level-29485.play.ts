/*
 * Plays the level to its win in the order of the queue, first trying the broom too early, later
 * breaking the piggy bank so that the coin can be dragged.
 */
import type { Play } from '../../../player/player.ts';
import type scene from './Level-29485.scene.ts';

type Level = Play<typeof scene>;

export const win: Level = async player => {
  await player.drag('saoba', 'area_role'); // for somebody who comes later
  for (const thing of ['chutou', 'tingzhen', 'maobi', 'saoba'] as const) await player.drag(thing, 'area_role');
  await player.drag('chuizi', 'zhu');
  for (const thing of ['qian', 'shanzi'] as const) await player.drag(thing, 'area_role');
  await player.tap('old_7');
  await player.drag('zouzhe', 'area_role');
  await player.drag('shouji', 'huangshangSk');
};
