import type { Play } from '../../../player/player.ts';
import type scene from './Level-29662.scene.ts';

type Level = Play<typeof scene>;

const eight: Level = async player => {
  await player.swipe('koudai', 'up');
  await player.tap('old_1');
  await player.drag('yanhua', 'area_2');
  await player.drag('shitou', 'area_3');
  await player.swipe('old_4', 'down');
  await player.drag('suan', 'mainRole');
  await player.swipe('cao', 'left');
  await player.drag('hama', 'mainRole');
  await player.swipe('old_7', 'down');
  await player.swipe('lajitong', 'up');
  await player.drag('doufu', 'mainRole');
};

export const win: Level = async player => {
  await player.swipe('old_10', 'up');
  await eight(player);
};

/** The dish on the plate is for somebody else. */
export const lose: Level = player => player.drag('jipin', 'mainRole');

/** All is done, and the moon still shines. */
export const loseByMoon: Level = eight;
