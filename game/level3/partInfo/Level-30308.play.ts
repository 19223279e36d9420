import type { Play } from '../../../player/player.ts';
import type scene from './Level-30308.scene.ts';

type Level = Play<typeof scene>;

/** The fish tank comes last, and before the fish. */
export const win: Level = async player => {
  for (const [i, area] of ([1, 2, 3, 4, 5, 6, 9, 10, 11, 7, 8] as const).entries()) {
    await player.drag(`gold${11 - i}`, `area_${area}`);
  }
  if (player.reads('moneyLbl') !== '余额：0.00元') throw new Error(`${player.reads('moneyLbl')} is left`);
};
