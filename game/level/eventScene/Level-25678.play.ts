import type { Play } from '../../../player/player.ts';
import type scene from './Level-25678.scene.ts';

export const win: Play<typeof scene> = async player => {
  await player.drag('gold1', 'mama');
  await player.drag('gold1', 'che');
  await player.drag('gold2', 'che');
  await player.drag('money1', 'qiang');
  await player.drag('money2', 'before_11');
  await player.drag('money3', 'mama');
  await player.drag('money4', 'nver');
  await player.drag('money5', 'before_14');
  await player.drag('time1', 'mama');
  await player.drag('time2', 'nver');
};
