import type { Play } from '../../../player/player.ts';
import type scene from './Level-29904.scene.ts';

type Level = Play<typeof scene>;
const TO = ['window', 'chimney', 'broom', 'hat', 'hole', 'bath', 'balloon', 'pipe'] as const;

export const win: Level = async player => {
  await player.swipe('fireBox', 'up');
  await player.doubleTap('closet');
  await player.swipe('rugBox', 'right');
  await player.drag('pumpBox', 'balloon');
  for (const [i, way] of TO.entries()) await player.drag(`come${i + 1}` as 'come1', way);
};

/** The athlete jumps where others fit. */
export const lose: Level = async player => {
  for (const way of ['hat', 'bath', 'pipe'] as const) await player.drag('come1', way);
  await player.revive();
  await win(player);
};
