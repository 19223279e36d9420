import type { Play } from '../../../player/player.ts';
import type scene from './Level-29904.scene.ts';

type Level = Play<typeof scene>;
const TO = ['window', 'chimney', 'broom', 'hat', 'hole', 'bath', 'balloon', 'pipe'] as const;

export const win: Level = async player => {
  await player.swipe('fireBox', 'up');
  await player.doubleTap('closet');
  await player.swipe('rugBox', 'up');
  await player.drag('pumpBox', 'balloon');
  for (const [i, way] of TO.entries()) await player.drag(`come${i + 1}` as 'come1', way);
};

/** The first and the third are caught, and only they try again. */
export const lose: Level = async player => {
  await player.swipe('fireBox', 'up');
  await player.doubleTap('closet');
  await player.swipe('rugBox', 'up');
  await player.drag('pumpBox', 'balloon');
  for (const [i, way] of TO.entries())
    await player.drag(`come${i + 1}` as 'come1', i === 0 ? 'hat' : i === 2 ? 'pipe' : way);
  await player.revive();
  await player.drag('come1', 'window');
  await player.drag('come3', 'broom');
};
