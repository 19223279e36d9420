/*
 * Plays the dragon level through to a win and to a loss with a second go. Both runs share one
 * clean pass, so the nine steps stand in one place, in the order the scene asks for.
 */
import type { Play } from '../../../player/player.ts';
import type scene from './Level-31048.scene.ts';

type Level = Play<typeof scene>;

const clean: Level = async player => {
  await player.drag('shazhi', 'shifu'); // costs nothing
  await player.drag('chuizi', 'long');
  await player.drag('shazhi', 'long');
  await player.tap('old_3');
  await player.drag('luosidao', 'long');
  await player.drag('rou', 'zui');
  await player.drag('niezi', 'long');
  await player.drag('bengdai', 'long');
  await player.swipe('old_8', 'down');
  for (let i = 0; i < 5; i++) await player.swipe('bei', 'down');
};

export const win: Level = clean;
export const lose: Level = async player => {
  // Sandpaper before the hammer is too early, and three such misses meet the scene's limit.
  for (let i = 0; i < 3; i++) await player.drag('shazhi', 'long');
  await player.revive();
  await clean(player);
};
