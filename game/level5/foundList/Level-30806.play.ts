import type { Play } from '../../../player/player.ts';
import type scene from './Level-30806.scene.ts';

type Level = Play<typeof scene>;

/** Either place will do. */
export const win: Level = async player => {
  const places = ['place1_1', 'place2_2', 'place3_1', 'place4_2', 'place5_1', 'place6_2', 'place7_1'] as const;
  for (const place of [...places, 'place8_2', 'place9_1', 'place10_2'] as const) {
    await player.tap(place);
    await player.wait(1);
  }
};
