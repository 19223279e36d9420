import type { Play } from '../../../player/player.ts';
import type scene from './Level-24494.scene.ts';

type Level = Play<typeof scene>;

export const win: Level = async player => {
  await player.drag('hammer', 'lady');
  await player.swipe('cover', 'up');
  await player.drag('cobweb', 'ceiling');
  await player.drag('hammer', 'glass');
  await player.drag('ice', 'bed');
  await player.drag('fan', 'before_4');
  await player.drag('cat', 'sofa');
  await player.drag('water', 'before_6');
  await player.drag('quilt', 'window');
};

export const lose: Level = async player => {
  await player.drag('sun', 'window');
  await player.revive();
  await win(player);
};
