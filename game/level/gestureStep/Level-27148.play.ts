import type { Play } from '../../../player/player.ts';
import type scene from './Level-27148.scene.ts';

type Level = Play<typeof scene>;

export const win: Level = async player => {
  await player.drag('maojin', 'nv1');
  for (const place of ['pen', 'chuang', 'toufa', 'lian', 'yifu'] as const) await player.drag('fu', place);
  await player.hold('longClick7', 2.1);
  await player.drag('fu', 'benzi');
  await player.swipe('LSlide8', 'left');
  await player.drag('fu', 'nannv');
  await player.drag('fu', 'linzi');
  await player.drag('bianzi', 'nv1');
  await player.drag('fu', 'men');
};

/** Make-up on a dirty face. Nobody says anything until the end. */
export const lose: Level = async player => {
  await player.drag('fu', 'lian');
  await win(player);
};
