import type { Play } from '../../../player/player.ts';
import type scene from './Level-30919.scene.ts';

type Level = Play<typeof scene>;

export const win: Level = async player => {
  for (const thing of ['shoesBox', 'broomBox', 'paintingBox', 'bodyWashBox', 'batBox'] as const)
    await player.drag(thing, 'mainNode');
  await player.doubleTap('doorBox');
  await player.drag('peanutOilBox', 'mainNode');
  await player.tap('switchBox');
  await player.drag('fireBox', 'mainNode');
  await player.doubleTap('mouthBox');
  if (!player.sees('potBox')) await player.swipe('cabinetBox', 'right');
  await player.drag('potBox', 'mainNode');
  await player.doubleTap('windowBox');
  await player.swipe('treeBox', 'up');
  await player.drag('catBox', 'mainNode');
};

/** He pulls the stockings over his head. */
export const lose: Level = async player => {
  await player.swipe('cabinetBox', 'right');
  await player.drag('silkStockingsBox', 'mainNode');
  await player.revive();
  await win(player);
};
