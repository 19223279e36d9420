import type { Play } from '../../../player/player.ts';
import type scene from './Level-29794.scene.ts';

type Level = Play<typeof scene>;

export const win: Level = async player => {
  for (let id = 1; id <= 14; id++) await player.tap(`clickBox_${id}` as 'clickBox_1');
};
