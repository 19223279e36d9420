import type { Play } from '../../../player/player.ts';
import type scene from './Level-27108.scene.ts';

export const win: Play<typeof scene> = async player => {
  await player.drag('move1', 'xiongdi');
  await player.drag('move4', 'xiaohai');
  await player.drag('yifu', 'move1');
  await player.swipe('USlide2', 'up');
  for (const guest of ['move1', 'move2', 'move15'] as const) await player.drag(guest, 'xiongdi');
  for (const guest of ['move4', 'move5', 'move6'] as const) await player.drag(guest, 'menkou');
  for (const guest of ['move3', 'move4', 'move5'] as const) await player.drag(guest, 'jiashu');
  await player.hold('longClick7', 2.1);
  for (const guest of ['move7', 'move8', 'move9', 'move14', 'move16'] as const) await player.drag(guest, 'qianren');
  for (const guest of ['move10', 'move11', 'move12', 'move13', 'move18'] as const) await player.drag(guest, 'xiaohai');
  await player.drag('move17', 'bandeng');
};
