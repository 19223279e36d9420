import type { Play } from '../../../player/player.ts';
import type scene from './Level-30169.scene.ts';

type Level = Play<typeof scene>;

export const win: Level = async player => {
  if (!player.sees('stoneBox')) await player.swipe('closetBox', 'down');
  await player.drag('stoneBox', 'window1');
  for (const thing of ['gourdBox', 'tortoiseBox', 'plantBox', 'writingBrushBox', 'lampshadeBox', 'socksBox'] as const)
    await player.drag(thing, 'mainNode');
  await player.doubleTap('windowBox');
  await player.drag('stoneBox', 'window2');
  await player.doubleTap('bagBox');
  await player.drag('gumBox', 'mainNode');
  await player.swipe('pocketBox', 'down');
  await player.drag('phoneBox', 'mainNode');
  await player.drag('stoneBox', 'window2');
};

export const lose: Level = async player => {
  await player.drag('paintingBox', 'mainNode');
  await player.revive();
  await player.swipe('closetBox', 'down');
  await player.drag('stoneBox', 'mainNode');
  await player.revive();
  await win(player);
};
