import type { Play } from '../../../player/player.ts';
import type scene from './Level-27684.scene.ts';

type Level = Play<typeof scene>;
const TO = ['red', 'orange', 'yellow', 'green', 'sky', 'navy', 'purple', 'pink', 'white', 'brown'] as const;

export const win: Level = async player => {
  await player.tap('hatBox');
  await player.drag('flowerBox', 'sky');
  await player.drag('catBox', 'navy');
  await player.doubleTap('robeBox');
  await player.drag('whiskBox', 'pink');
  await player.swipe('poseBox', 'up');
  await player.drag('birdBox', 'brown');
  for (const place of ['orange', 'yellow', 'pink'] as const) await player.drag('come1', place); // costs nothing
  for (const [i, place] of TO.entries()) await player.drag(`come${i + 1}` as 'come1', place);
};
