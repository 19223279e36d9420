import type { Play } from '../../../player/player.ts';
import type scene from './Level-31649.scene.ts';

export const win: Play<typeof scene> = async player => {
  for (let i = 0; i < 9; i++) {
    if (!player.sees(`right${i + 1}`)) await player.drag(`face${i}`, `place${i}`);
    await player.wait(0.6);
  }
};
