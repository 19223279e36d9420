import type { Play } from '../../../player/player.ts';
import type scene from './Level-30183.scene.ts';

export const win: Play<typeof scene> = async player => {
  for (const thing of ['basinBox', 'writingBrushBox', 'beltBox'] as const) await player.drag(thing, 'mainNode');
  await player.doubleTap('closetBox');
  await player.drag('scissorsBox', 'mainNode');
  await player.swipe('pocketBox', 'up');
  await player.drag('phoneBox', 'mainNode');
  await player.doubleTap('doorBox');
  await player.drag('broomBox', 'mainNode');
  await player.drag('microphoneBox', 'mainNode');
  await player.doubleTap('windowBox');
  await player.drag('dictionaryBox', 'mainNode');
  await player.drag('firecrackerBox', 'mainNode');
};
