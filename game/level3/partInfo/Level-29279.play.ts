import type { Play } from '../../../player/player.ts';
import type scene from './Level-29279.scene.ts';

type Level = Play<typeof scene>;

export const win: Level = async player => {
  await player.drag('gold11', 'fridgeBox');
  await player.tap('windowBox');
  await player.hold('tvNode');
  await player.tap('holeBox');
  for (const [i, area] of ([2, 1, 3, 8, 9, 6, 11, 5, 4, 7, 10] as const).entries())
    await player.drag(`gold${11 - i}`, `area_${area}`);
};

export const mother: Level = async player => {
  for (let i = 11; i > 0; i--) await player.drag(`gold${i}`, 'area_2');
};
