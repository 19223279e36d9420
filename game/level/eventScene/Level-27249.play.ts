/*
 * Plays the level out both ways: to win, portraits first, then shovel, television and alien; to
 * lose, it sits out the 180 seconds.
 */
import type { Play } from '../../../player/player.ts';
import type scene from './Level-27249.scene.ts';

const BELONGS = { ren6: 0, ren5: 1, ren4: 2, ren1: 3, ren2: 4, ren3: 5, ren7: 6, ren8: 7, ren9: 8 } as const;

type Level = Play<typeof scene>;

export const win: Level = async player => {
  for (const [who, place] of Object.entries(BELONGS) as [keyof typeof BELONGS, number][]) {
    // Marks count from 1 and places from 0, so place0 is skipped once right1 shows.
    if (!player.sees(`right${place + 1}`)) await player.drag(who, `place${place}`);
    await player.wait(0.6);
  }
  await player.drag('chanzi', 'ren6');
  await player.doubleTap('dianshi_liang');
  await player.drag('waixingren', 'person10_area');
};

/** The boss comes by. */
export const lose: Level = player => player.wait(180);
