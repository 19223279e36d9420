import type { Play } from '../../../player/player.ts';
import type scene from './Level-30066.scene.ts';

type Level = Play<typeof scene>;

export const win: Level = async player => {
  await player.drag('phoneBox', 'door1');
  await player.swipe('bodyBox', 'up');
  await player.drag('keyBox', 'door1');
  await player.hold('radioNode');
  await player.doubleTap('sunBox');
  await player.drag('apple1Box', 'headNode');
  await player.drag('apple2Box', 'door4');
  await player.swipe('noseBox', 'up');
  await player.drag('phoneBox', 'door6');
  await player.drag('waterMelonBox', 'door7');
  await player.drag('birdBox', 'door8');
  await player.drag('pillarBox', 'door9');
};
