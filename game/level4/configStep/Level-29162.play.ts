import type { Play } from '../../../player/player.ts';
import type scene from './Level-29162.scene.ts';

type Level = Play<typeof scene>;

export const win: Level = async player => {
  await player.drag('gold1', 'area_1');
  await player.tap('chouti'); // one tap doesn't open it
  await player.wait(0.6);
  await player.doubleTap('chouti');
  for (const area of [2, 3, 4, 5, 6, 7, 8, 9] as const) await player.drag(`gold${area}`, `area_${area}`);
};

/** It still smells sour. */
export const lose: Level = async player => {
  await player.drag('gold9', 'area_9');
  await player.revive();
  await win(player);
};

/** A belly that is wrapped up looks like a boy's. */
export const loseByCloth: Level = async player => {
  await player.drag('buliao', 'mainSk');
  await player.revive();
  await win(player);
};
