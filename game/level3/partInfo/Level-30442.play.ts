import type { Play } from '../../../player/player.ts';
import type scene from './Level-30442.scene.ts';

type Level = Play<typeof scene>;

export const win: Level = async player => {
  await player.drag('bottleBox', 'mainNode');
  await player.drag('posterBox', 'mainNode');
  await player.tap('smallPhoneBox');
  await player.tap('maskBox');
  await player.drag('toiletPaperBox', 'mainNode');
  await player.drag('silkStockingsBox', 'legNode');
  await player.drag('bottleBox', 'mainNode');
  await player.drag('dumbbellBox', 'mainNode');
  await player.doubleTap('clothBox');
  await player.swipe('pillowBox', 'right');
  await player.drag('nvBox', 'mainNode');
};
