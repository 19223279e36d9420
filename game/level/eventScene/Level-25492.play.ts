import type { Play } from '../../../player/player.ts';
import type scene from './Level-25492.scene.ts';

type Level = Play<typeof scene>;

export const win: Level = async player => {
  await player.swipe('window_left', 'right');
  await player.swipe('window_right', 'left');
  await player.drag('book_adopt', 'fuqi');
  for (const [coin, onto] of [
    ['zuo1', 'didi'],
    ['you1', 'guo'],
    ['zuo2', 'gangqin'],
    ['you2', 't_ge'],
    ['money1', 't_mm8'],
    ['money2', 't_wall11'],
    ['money3', 't_qmm_qbb10'],
    ['money4', 't_stayGege9'],
    ['tray', 't_mm8'],
  ] as const)
    await player.drag(coin as never, onto);
};
