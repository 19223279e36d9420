import type { Play } from '../../../player/player.ts';
import type scene from './Level-27148.scene.ts';

export const win: Play<typeof scene> = async player => {
  await player.drag('fu', 'lian');
  await player.drag('maojin', 'nv1');
  for (const place of ['pen', 'chuang', 'toufa', 'lian', 'yifu'] as const) await player.drag('fu', place);
  await player.hold('longClick7');
  await player.drag('fu', 'benzi');
  await player.swipe('LSlide8', 'left');
  await player.drag('fu', 'nannv');
  await player.drag('fu', 'linzi');
  await player.drag('bianzi', 'nv1');
  await player.drag('fu', 'men');
};
