import type { Play } from '../../../player/player.ts';
import type scene from './Level-29162.scene.ts';

type Level = Play<typeof scene>;

export const win: Level = async player => {
  for (const area of [1, 2, 3, 4, 5] as const) await player.drag(`gold${area}`, `area_${area}`);
  await player.tap('guizi');
  await player.drag('gold6', 'area_6');
  await player.drag('gold7', 'area_7');
  await player.drag('gold8', 'area_8');
};

/** He gets his sweet, and can be heard through the door. */
export const lose: Level = async player => {
  await player.drag('gold1', 'area_1');
  await player.drag('tang', 'haizi');
  await player.revive();
  for (const area of [2, 3, 4, 5] as const) await player.drag(`gold${area}`, `area_${area}`);
  await player.drag('gold8', 'area_8');
  await player.revive();
  await player.tap('guizi');
  await player.drag('gold6', 'area_6');
  await player.drag('gold7', 'area_7');
  await player.drag('gold8', 'area_8');
};
