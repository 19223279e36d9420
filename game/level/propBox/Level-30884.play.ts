import type { Play } from '../../../player/player.ts';
import type scene from './Level-30884.scene.ts';

type Level = Play<typeof scene>;

export const win: Level = async player => {
  await player.hold('old_1');
  await player.swipe('old_2', 'up');
  await player.tap('gaoge');
  await player.drag('xiandan', 'xiaolong');
  await player.swipe('zuoxiu', 'left');
  await player.swipe('youxiu', 'right');
  await player.drag('san7', 'xiaolong');
  await player.tap('tou');
  for (const rubs of [1, 2]) await player.slide([230, 70], [230, 70 + rubs], [100, 70]); // it itches
};
