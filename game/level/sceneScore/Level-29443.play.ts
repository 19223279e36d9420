import type { Play } from '../../../player/player.ts';
import type scene from './Level-29443.scene.ts';

type Level = Play<typeof scene>;

export const win: Level = async player => {
  await player.drag('zhanwei', 'hong'); // not before the rest is right
  await player.drag('maozi', 'bai');
  await player.tap('yanjing');
  await player.swipe('tuoxie', 'down');
  await player.swipe('shouji', 'up');
  await player.drag('huashu', 'bainiang');
  await player.drag('shanzi', 'hongniang');
  await player.swipe('kulian', 'right');
  await player.drag('zhanwei', 'hong');
};
