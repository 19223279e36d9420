import type { Play } from '../../../player/player.ts';
import type scene from './Level-26244.scene.ts';

type Level = Play<typeof scene>;

export const win: Level = async player => {
  await player.drag('raw11Box', 'touch9Box');
  await player.wait(1);
  await player.tap('touch1Box');
  await player.swipe('touch2Box', 'down');
  await player.swipe('touch3Box', 'left');
  await player.tap('touch4Box');
  await player.swipe('touch5Box', 'up');
  await player.swipe('touch6Box', 'up');
  await player.swipe('touch7Box', 'down');
  await player.swipe('touch8Box', 'down');
  await player.swipe('touch9Box', 'right');
  await player.tap('touch10Box');
  await player.tap('touch11Box');
  await player.drag('raw11Box', 'raw12Box');
};
