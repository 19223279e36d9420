import type { Play } from '../../../player/player.ts';
import type scene from './Level-29163.scene.ts';

type Level = Play<typeof scene>;

export const win: Level = async player => {
  for (const area of [1, 2, 3, 4, 5, 6] as const) await player.drag(`gold${area}`, `area_${area}`);
  await player.swipe('maozi', 'up');
  await player.drag('gold7', 'mainSk'); // without her glasses she can't see the needles
  await player.tap('chouti');
  await player.drag('yanjing', 'area_8');
  await player.drag('gold7', 'area_9');
  await player.drag('gold8', 'area_10');
};

/** The emperor sees a witch among her dolls. */
export const lose: Level = async player => {
  await player.drag('gold8', 'area_10');
  await player.revive();
  await win(player);
};
