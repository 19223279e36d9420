import type { Play } from '../../../player/player.ts';
import type scene from './Level-27339.scene.ts';

type Level = Play<typeof scene>;

export const win: Level = async player => {
  await player.drag('cosmeticBrushBox', 'bedNode');
  await player.tap('thief1Box');
  await player.tap('thief2Box');
  await player.tap('thief3Box');
  await player.swipe('desk', 'down');
  await player.tap('thief4Box');
  await player.swipe('curtainBox', 'left');
  await player.tap('thief5Box');
  await player.swipe('pillowBox', 'down');
  await player.tap('thief6Box');
  await player.drag('cosmeticBrushBox', 'picture1');
  await player.tap('thief7Box');
  await player.hold('switchBox');
  await player.tap('thief8Box');
  await player.drag('flowerBottleBox', 'bedNode');
  await player.tap('thief9Box');
};
