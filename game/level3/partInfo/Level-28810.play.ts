import type { Play } from '../../../player/player.ts';
import type scene from './Level-28810.scene.ts';

export const win: Play<typeof scene> = async player => {
  for (let fault = 1; fault <= 18; fault++) await player.tap(`cuo${fault}`);
};
