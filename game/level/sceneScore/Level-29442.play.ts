import type { Play } from '../../../player/player.ts';
import type scene from './Level-29442.scene.ts';

export const win: Play<typeof scene> = async player => {
  await player.drag('huanwei', 'monk'); // not with each other's things
  await player.wait(1);
  await player.drag('jiasha', 'monk');
  await player.drag('fozhu', 'friar');
  await player.drag('hupi', 'monkey');
  await player.drag('maozi', 'monk');
  await player.drag('xingli', 'friar');
  await player.swipe('zishi', 'down');
  await player.drag('pa', 'pig');
  await player.drag('huanwei', 'monk');
};
