import type { Play } from '../../../player/player.ts';
import type scene from './Level-29572.scene.ts';

type Level = Play<typeof scene>;

const PLACES = ['rightBox', 'leftBox', 'sofaBox', 'rightBox', 'leftBox', 'sofaBox', 'leftBox'] as const;
const hide =
  (from: number): Level =>
  async player => {
    for (const [i, place] of PLACES.entries()) if (i >= from) await player.drag(`come${i + 1}` as 'come1', place);
  };

export const win: Level = async player => {
  await player.drag('come1', 'sofaBox'); // too hard to sit on
  await hide(0)(player);
};

/** Nothing fits where somebody else lives. */
export const lose: Level = async player => {
  for (let i = 0; i < 3; i++) await player.drag('come1', 'leftBox');
  await player.revive();
  await hide(0)(player);
};
