import type { Play } from '../../../player/player.ts';
import type scene from './Level-29533.scene.ts';

const SPOTS = [1, 1, 3, 1, 3, 2, 2, 5, 4];
const HELD = ['2_1', '6_2'];

/** The emperor's throne, a pillar and a scholar are as old as they look. */
export const lose: Play<typeof scene> = async player => {
  for (const y of [-20, 60, -330]) await player.slide([0, y], [0, y]);
};

export const win: Play<typeof scene> = async player => {
  for (const [i, count] of SPOTS.entries()) {
    for (let spot = 1; spot <= count; spot++) {
      if (HELD.includes(`${i + 1}_${spot}`)) await player.hold(`longBox${i + 1}_${spot}` as 'imgNode', 1);
      else await player.tap(`clickBox${i + 1}_${spot}` as 'imgNode');
    }
  }
};
