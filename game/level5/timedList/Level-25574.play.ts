import type { Play } from '../../../player/player.ts';
import type scene from './Level-25574.scene.ts';

type Level = Play<typeof scene>;

const ALL = [1, 2, 3, 4, 5, 6, 7, 8, 9, 10, 11] as const;

export const win: Level = async player => {
  for (const id of ALL) await player.drag(`item${id}`, `place${id}`);
};

export const lose: Level = async player => {
  for (const wrong of ['place2', 'place3', 'place4'] as const) await player.drag('item1', wrong);
};
