import type { Play } from '../../../player/player.ts';
import type scene from './Level-29790.scene.ts';

type Level = Play<typeof scene>;

const PICTURES = 12;

export const win: Level = async player => {
  for (let step = 1; step <= PICTURES; step++) await player.tap('c1');
};

/** She believes in the big fish and in the hen. */
export const lose: Level = async player => {
  for (let step = 1; step <= PICTURES; step++) await player.tap(step === 1 || step === 9 ? 'c2' : 'c1');
  await player.revive();
  await win(player);
};
