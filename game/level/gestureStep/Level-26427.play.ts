import type { Play } from '../../../player/player.ts';
import type scene from './Level-26427.scene.ts';

export const win: Play<typeof scene> = async player => {
  await player.drag('mabu1', 'meinv');
  for (const thing of ['laji1', 'laji2', 'laji3', 'ping1', 'ping2', 'ping3'] as const) await player.drag(thing, 'tong');
  await player.drag('wan', 'chi');
  await player.drag('saoba', 'meinv');
  await player.drag('pen1', 'diban');
  await player.drag('mabu1', 'meinv');
  await player.drag('move8', 'chuang');
  await player.swipe('USlide4', 'up');
  await player.drag('move4', 'move10');
  await player.swipe('USlide6', 'up');
  await player.drag('pen2', 'chuang');
  await player.drag('mabu2', 'move10');
  await player.drag('move10', 'cesuo');
};
