import type { Play } from '../../../player/player.ts';
import type scene from './Level-25839.scene.ts';

type Level = Play<typeof scene>;

export const win: Level = async player => {
  await player.drag('canBox', 'bowlNode'); // too early
  await player.doubleTap('doorBox');
  for (const thing of ['hairBox', 'faceBox', 'coatBox', 'plantBox', 'pipeBox', 'curtainBox'] as const)
    await player.drag(thing, 'bowlNode');
  for (const thing of ['needleMushroomBox', 'stoneBox', 'pillowBox', 'popcornBox'] as const)
    await player.drag(thing, 'bowlNode');
  await player.drag('scissorsBox', 'shoelaces');
  await player.drag('shoelacesBox', 'bowlNode');
  await player.drag('hammerBox', 'gap');
  await player.drag('mushroomBox', 'bowlNode');
  await player.drag('canBox', 'bowlNode');
  await player.drag('brushBox', 'girlNode');
  await player.swipe('girlBox', 'left');
};
