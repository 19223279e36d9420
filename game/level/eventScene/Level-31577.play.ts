import type { Play } from '../../../player/player.ts';
import type scene from './Level-31577.scene.ts';

export const win: Play<typeof scene> = async player => {
  for (let i = 0; i < 12; i++) {
    if (!player.sees(`right${i + 1}`)) await player.drag(`animal${i + 1}` as 'animal1', `place${i}`);
    await player.wait(0.6);
  }
};
